import { observable } from 'mobx';
import type { Configs } from './Configs';
import { OauthConfigBean } from './OauthConfigBean';
import { ShareAvailableBean } from './ShareAvailableBean';

/** What the school's server switches on, names and decorates. */
export class ConfigStore {
  @observable accessor configs: Configs = {};
  shareConfig = new ShareAvailableBean();
  oauthConfig = new OauthConfigBean();
}
