import { View } from 'react-native';

export const DatePickerScreen = () => <View style={globalStyles.flex} accessibilityLabel="日期选择" />;
