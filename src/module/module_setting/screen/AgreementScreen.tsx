/*
 * Shows one agreement in an HtmlPage, with `source` choosing the title, the request and the field
 * of the answer alike.
 */
import { ProtocolType, ProtocolTypeText } from '@common/enum/CommonEnums';
import { usePageTitle } from '@common/helper/page/usePageTitle';
import type { ScreenProps } from '@common/navigation/routes';
import { SettingApi } from '../api/SettingApi';
import { HtmlPage } from '../view/HtmlPage';

/** What users agree to. */
export function AgreementScreen(screen: ScreenProps<'agreement'>) {
  // A missing or unknown source in the address ends up as `REGISTER`.
  const { source = ProtocolType.REGISTER } = globalRouter.getParams(screen);
  const title = ProtocolTypeText[source];
  usePageTitle(title);
  return <HtmlPage title={title} load={async () => (await SettingApi.getAgreement(source))[source]} />;
}
