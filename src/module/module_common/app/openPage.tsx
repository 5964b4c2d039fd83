import './AppModules';
import { screenLayout } from '@common/ground/screenLayout';
import { navigationRef } from '@common/navigation/navigationRef';
import type { RouteEntry, RouteName, RouteParams } from '@common/navigation/routes';
import { Provider } from '@common/ui';
import { ModalView } from '@common/ui/modal/ModalView';
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { render } from '@testing-library/react-native';
import { createElement, type ReactElement } from 'react';
import { NavigatorRoutes } from './AppRoutes';

const Stack = createStackNavigator();
const routes = NavigatorRoutes as Record<string, RouteEntry>;

/**
 * For tests: opens a page by its route's name and parameters, with room for its alerts and with all pages that it may
 * lead to. `standIns` take the place of the app's own pages.
 */
export const openPage = <Name extends RouteName>(
  name: Name,
  params?: RouteParams[Name],
  standIns: { [Page in RouteName]?: ReactElement } = {},
) =>
  render(
    <Provider>
      <NavigationContainer ref={navigationRef} initialState={{ routes: [{ name, params }] }}>
        <Stack.Navigator screenLayout={screenLayout} screenOptions={{ headerShown: false }}>
          {Object.keys({ ...routes, ...standIns }).map((page) => (
            <Stack.Screen key={page} name={page} options={{ isPublic: routes[page]?.isPublic } as object}>
              {(props) => standIns[page as Name] ?? createElement(routes[page].screen, props)}
            </Stack.Screen>
          ))}
        </Stack.Navigator>
      </NavigationContainer>
      <ModalView />
    </Provider>,
  );
