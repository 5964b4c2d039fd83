import { onNewUser } from '@common/ground/ground';
import { wait } from '@common/helper/value/wait';
import type { CertBean } from '../../bean/StudyDetailBean';
import { inTurn } from './inTurn';
import { StudyCertificateAlertView } from './StudyCertificateAlertView';

const show = (data: CertBean) =>
  new Promise<void>((onClosed) => {
    showStudyCustomAlertView(<StudyCertificateAlertView data={data} closeCallBack={onClosed} />);
  });

/** Those that the student has seen: pages load again. */
const seen = new Set<string>();
onNewUser(() => seen.clear());

/** Congratulates on each certificate once, one after the other, the last of the list first. */
export function handleCerAlertView(certificates: CertBean[] = []) {
  for (const certificate of [...certificates].reverse()) {
    // A school may use one picture for all of them.
    const name = JSON.stringify([certificate.cert_name, certificate.cert_url]);
    if (seen.has(name)) continue;
    seen.add(name);
    inTurn(() => show(certificate).then(() => wait(1000)));
  }
}
