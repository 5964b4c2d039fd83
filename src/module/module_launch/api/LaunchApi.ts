/*
 * Asks the server for the list of adverts shown at launch.
 */
import { Http } from '@common/network/Http';
import type { LaunchBean } from '../bean/LaunchBean';

export class LaunchApi {
  static getLaunchData() {
    return Http.get<LaunchBean[]>('api/app/startApp');
  }
}
