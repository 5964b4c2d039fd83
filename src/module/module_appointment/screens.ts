export { AppointmentPlanScreen } from './screen/AppointmentPlanScreen';
export { AppointmentScreen } from './screen/AppointmentScreen';
export { AppointmentSearchScreen } from './screen/AppointmentSearchScreen';
