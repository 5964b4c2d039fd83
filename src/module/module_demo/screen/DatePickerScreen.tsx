/*
 * An empty area that fills the screen and carries an accessibility label.
 */
import { View } from 'react-native';

export const DatePickerScreen = () => <View style={globalStyles.flex} role="group" accessibilityLabel="日期选择" />;
