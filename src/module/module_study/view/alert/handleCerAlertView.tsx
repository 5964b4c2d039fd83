import { wait } from '@common/helper/wait';
import type { CertBean } from '../../bean/StudyDetailBean';
import { inTurn } from './inTurn';
import { StudyCertificateAlertView } from './StudyCertificateAlertView';

const show = (data: CertBean) =>
  new Promise<void>((onClosed) => {
    showStudyCustomAlertView(<StudyCertificateAlertView data={data} closeCallBack={onClosed} />);
  });

/** Congratulates on certificates, one after the other, the last of the list first. */
export function handleCerAlertView(certificates: CertBean[] = []) {
  for (const certificate of [...certificates].reverse()) inTurn(() => show(certificate).then(() => wait(1000)));
}
