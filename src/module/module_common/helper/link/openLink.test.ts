/*
 * Opens addresses as on phones, with the router and Linking replaced by notes in one list, so that
 * a row names the way and the address, or nothing at all.
 */
import { Linking } from 'react-native';
import { openLink } from './openLink';

// The scheme must begin the address: the tel inside the intent address does not make it a call.
test.each([
  ['https://school.example/a', 'web', 'https://school.example/a'],
  ['/custom/3', 'web', 'http://localhost:8080/custom/3'],
  ['tel:4001234567', 'phone', 'tel:4001234567'],
  ['WeiXin://dl/business', 'phone', 'WeiXin://dl/business'],
  ['javascript:alert()'],
  ['intent://pay#Intent;scheme=tel;end'],
  ['file:///data/login'],
  [''],
])('on phones %j opens %s %s', (address, ...opened) => {
  const seen: string[] = [];
  jest.spyOn(globalRouter, 'push').mockImplementation((name, params) => void seen.push(name, (params as any).uri));
  jest.spyOn(Linking, 'openURL').mockImplementation(async (uri) => void seen.push('phone', uri));
  openLink(address);
  expect(seen).toEqual(opened);
  jest.restoreAllMocks();
});
