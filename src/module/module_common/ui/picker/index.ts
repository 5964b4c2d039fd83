export { DatePicker, DatePicker as QvnDatePicker } from './DatePicker';
export { Picker } from './Picker';
export { type PickerItem, PickerView } from './PickerView';
