export { default as Provider } from '@ant-design/react-native/lib/provider';
export { StyleSheet } from '@common/style/ScaledStyleSheet';
export { Text, TextInput } from './Text';
