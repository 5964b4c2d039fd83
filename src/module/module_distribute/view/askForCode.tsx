import type { SmsProof } from '@common/bean/commonBeans';
import { SmsSheet } from '@common/view/payout/SmsSheet';

/** Has the user prove by a code that he asks for the money; `close` takes the question away. */
export function askForCode(onOk: (proof: SmsProof, close: () => void) => unknown) {
  const close = showBottomModal(
    <SmsSheet hint="请输入验证码" keepsCode onOk={(proof) => onOk(proof, () => close())} />,
    { isListenerKeybord: true },
  );
}
