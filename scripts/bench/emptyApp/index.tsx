/*
 * Draws a single text in a tab navigator, which is itself the one page of a stack. firstLoad.ts
 * builds and serves it, and divides the home page's times and size by this app's, so anything
 * added here makes those ratios look better.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { registerRootComponent } from 'expo';
// biome-ignore lint/style/noRestrictedImports: it knows nothing of the school's app
import { Text } from 'react-native';

const Stack = createStackNavigator();
const Tab = createBottomTabNavigator();

const Page = () => <Text>Hello</Text>;

const Tabs = () => (
  <Tab.Navigator>
    <Tab.Screen name="index" component={Page} />
  </Tab.Navigator>
);

registerRootComponent(() => (
  <NavigationContainer>
    <Stack.Navigator>
      <Stack.Screen name="home" component={Tabs} />
    </Stack.Navigator>
  </NavigationContainer>
));
