export { default as ActionSheet } from '@ant-design/react-native/lib/action-sheet';
export { default as Checkbox } from '@ant-design/react-native/lib/checkbox';
export { default as DatePicker } from '@ant-design/react-native/lib/date-picker';
export { default as Grid } from '@ant-design/react-native/lib/grid';
export { default as Picker } from '@ant-design/react-native/lib/picker';
export { default as PickerView } from '@ant-design/react-native/lib/picker-view';
export * as ImagePicker from 'expo-image-picker';
