import '@common/app/AppModules';
import { linking } from './linking';

test('a page with a long text has an address that servers take, and finds its text there again', () => {
  const params = { title: '期末安排', content: '请同学们按时到场。'.repeat(500) };
  const address = linking.getPathFromState?.({ routes: [{ name: 'myAnnoucementDetail', params }] }) ?? '';
  expect(address.length).toBeLessThan(4000);
  expect(linking.getStateFromPath?.(address, undefined)?.routes[0].params).toEqual(params);
});
