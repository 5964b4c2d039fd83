/**
 * Adds the `schedule` and `scheduleComment` texts to the translations when it is called.
 */
export function ScheduleModuleIndex() {
  addTranslations({ zh: { schedule: '我的排课', scheduleComment: '课次评价' }, en: { schedule: 'schedule' } });
}
