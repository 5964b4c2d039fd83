export function AppointmentRecordModuleIndex() {
  addTranslations({ zh: { appointmentRecord: '约课记录' } });
}
