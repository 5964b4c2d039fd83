import { globalStyles } from '@common/style/globalStyles';
import { Text } from '@common/ui';
import { View } from 'react-native';

/** Stands where a view should be that no feature registered. */
export const ErrorRegister = () => (
  <View style={[globalStyles.flex, globalStyles.center]}>
    <Text>view not register,see console error</Text>
  </View>
);
