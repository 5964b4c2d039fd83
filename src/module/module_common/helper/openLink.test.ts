/*
 * Replaces the router's push and expects a web page for whole and completed addresses, and no push
 * for a script or an empty one.
 */
import { openLink } from './openLink';

test.each([
  ['https://school.example/a', 'https://school.example/a'],
  ['/custom/3', 'http://localhost:8080/custom/3'],
  ['javascript:alert()', undefined],
  ['', undefined],
])('on phones %j opens %s', (address, uri) => {
  const push = jest.spyOn(globalRouter, 'push').mockImplementation();
  openLink(address);
  expect(push.mock.calls).toEqual(uri ? [['web', { uri }]] : []);
  push.mockRestore();
});
