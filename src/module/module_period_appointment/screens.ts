export { AppointSuccessScreen } from './screen/AppointSuccessScreen';
export { PeriodAppointmentScreen } from './screen/PeriodAppointmentScreen';
export { PeriodAppointmentSearchScreen } from './screen/PeriodAppointmentSearchScreen';
export { PeriodClassActionScreen } from './screen/PeriodClassActionScreen';
export { PeriodsTeacherDetailScreen } from './screen/PeriodsTeacherDetailScreen';
