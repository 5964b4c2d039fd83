export { CertificateScreen } from './screen/CertificateScreen';
export { CertificateShowScreen } from './screen/CertificateShowScreen';
