export { AppointmentRecordListScreen } from './screen/AppointmentRecordListScreen';
