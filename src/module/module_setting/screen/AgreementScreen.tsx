import { ProtocolType, ProtocolTypeText } from '@common/enum/CommonEnums';
import type { ScreenProps } from '@common/navigation/routes';
import { useEffect } from 'react';
import { SettingApi } from '../api/SettingApi';
import { HtmlPage } from '../view/HtmlPage';

/** What users agree to. */
export function AgreementScreen(screen: ScreenProps<'agreement'>) {
  const { source = ProtocolType.REGISTER } = globalRouter.getParams(screen);
  const title = ProtocolTypeText[source];
  // biome-ignore lint/correctness/useExhaustiveDependencies: the navigator gives other props at each drawing
  useEffect(() => globalRouter.setTitle(screen, title), [title]);
  return <HtmlPage title={title} load={async () => (await SettingApi.getAgreement(source))[source]} />;
}
