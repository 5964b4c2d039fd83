/**
 * Adds the Chinese titles that the certificate routes look up through `itn()`.
 */
export function CertificateModuleIndex() {
  addTranslations({ zh: { certificate: '我的证书', certificateShow: '证书详情' } });
}
