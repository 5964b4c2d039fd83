/*
 * Takes page states through `linking` to addresses and back: params too long for a URL must
 * survive, and a bare address must regain the pages below it.
 */
import '@common/app/AppModules';
import type { NavigationState } from '@react-navigation/native';
import { linking, noteWayBack } from './linking';

test('pages with long texts have addresses that servers take, and find their texts there again', () => {
  // Each text is 9 characters repeated 500 times, 4,500 in all, so it exceeds the limit of 4,000
  // even before percent-encoding.
  const pages = ['请同学们按时到场。', '请同学们带好证件。'].map((line) => ({
    title: '期末安排',
    content: line.repeat(500),
  }));
  const addresses = pages.map(
    (params) => linking.getPathFromState?.({ routes: [{ name: 'myAnnoucementDetail', params }] }) ?? '',
  );
  expect(addresses.every(({ length }) => length < 4000)).toBe(true);
  expect(addresses.map((address) => linking.getStateFromPath?.(address, undefined)?.routes[0].params)).toEqual(pages);
});

test('whoever loads the choice of a school anew finds the login below it, and the page that asked for it', () => {
  const routes = [{ name: 'goodsDetail', params: { id: 1 } }, { name: 'login' }, { name: 'campus' }];
  // Must come before the parse, since the address itself names neither `goodsDetail` nor `login`.
  noteWayBack({ routes } as NavigationState);
  const state = linking.getStateFromPath?.('/campus?source=register', undefined);
  expect(state?.routes).toMatchObject(routes);
});
