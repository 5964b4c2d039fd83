export { getStringAsync as readClipboard, setStringAsync as copyText } from 'expo-clipboard';
