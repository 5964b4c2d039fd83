import { wait } from '@common/helper/wait';
import type { CertBean } from '../../bean/StudyDetailBean';
import { inTurn } from './inTurn';
import { StudyCertificateAlertView } from './StudyCertificateAlertView';

const show = (data: CertBean) =>
  new Promise<void>((onClosed) => {
    showStudyCustomAlertView(<StudyCertificateAlertView data={data} closeCallBack={onClosed} />);
  });

/** The pictures of those that the student has seen: pages load again. */
const seen = new Set<string>();

/** Congratulates on each certificate once, one after the other, the last of the list first. */
export function handleCerAlertView(certificates: CertBean[] = []) {
  for (const certificate of [...certificates].reverse()) {
    if (seen.has(certificate.cert_url)) continue;
    seen.add(certificate.cert_url);
    inTurn(() => show(certificate).then(() => wait(1000)));
  }
}
