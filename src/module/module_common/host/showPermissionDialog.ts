import { isAndroid } from '@common/style/device';
import { callHost } from './callHost';
import { nativeModules } from './nativeModules';

/** Asks for Android permissions and says what they are for; other systems ask by themselves. */
export async function showPermissionDialog(permissions: string[], explanation: string): Promise<boolean> {
  if (!isAndroid()) return true;
  if (!nativeModules.PermissionDialog) throw new Error('the native module PermissionDialog is not linked');
  return Number(await callHost('PermissionDialog', 'show', permissions, explanation)) === 1;
}
