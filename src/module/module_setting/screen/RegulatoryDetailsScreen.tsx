import type { ScreenProps } from '@common/navigation/routes';
import { SettingApi } from '../api/SettingApi';
import { HtmlPage } from '../view/HtmlPage';

/** How to keep a child's phone to learning, for one brand of phones. */
export function RegulatoryDetailsScreen(screen: ScreenProps<'regulatoryDetails'>) {
  const { source } = globalRouter.getParams(screen);
  const load = async () =>
    (await SettingApi.getParentalSupervision())
      .filter(({ device }) => device === source)
      .map(({ supervision }) => supervision)
      .join('');
  return <HtmlPage title={'regulatoryDetails'.itn()} load={load} />;
}
