/**
 * Registers the Chinese titles that the booking routes look up.
 */
export function AppointmentModuleIndex() {
  addTranslations({ zh: { appointment: '一对一约课', appointment_detail: '预约详情' } });
}
