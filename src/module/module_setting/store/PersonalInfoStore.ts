import { UserInfoBean } from '@common/account/UserInfoBean';
import { refreshPage } from '@common/event/refresh';
import { mapRecord } from '@common/helper/mapRecord';
import { Once } from '@common/helper/Once';
import { showFailure } from '@common/helper/showFailure';
import { action, observableRef } from 'mobx';
import { SettingApi } from '../api/SettingApi';
import { type Attribute, type AttributeValue, attributeKinds, hasAnswer, readAttribute } from './attributeValue';

/** The profile has changed: the pages that show it load again. */
export const PersonalInfoKey = 'personalInfo';

/** The user's profile. What is typed and chosen stays with the page or popup until the school has taken it. */
export class PersonalInfoStore {
  @observableRef accessor userInfo = new UserInfoBean();
  @observableRef accessor attrList: Attribute[] = [];
  readonly sending = new Once();

  async load() {
    const [info, attributes] = await Promise.all([SettingApi.getUserInfo(), SettingApi.getUserAttribute()]);
    this.setData(mapRecord(UserInfoBean, info), attributes ?? []);
  }

  /** For a page that was opened by itself, or after somebody else. */
  async loadOnce() {
    if (this.userInfo.id !== globalStore.accountStore.user_id) await this.load();
  }

  @action private setData(info: UserInfoBean, attributes: Awaited<ReturnType<typeof SettingApi.getUserAttribute>>) {
    this.userInfo = info;
    this.attrList = attributes
      .filter(({ type }) => type in attributeKinds)
      .map((attribute) =>
        readAttribute(
          attribute,
          info.attr.find(({ attr_id }) => attr_id === attribute.id),
          'attr_val',
        ),
      );
  }

  /** Sends a change; `done` runs once the school has taken it. */
  save(send: () => Promise<unknown>, done?: () => void) {
    const change = async () => {
      await send();
      done?.();
      refreshPage(PersonalInfoKey, true);
      globalStore.accountStore.loadUseInfo();
    };
    return this.sending.run(change).catch(showFailure);
  }

  /** The school takes all answers together. */
  saveAttribute(changed: Attribute, change: Partial<AttributeValue>, done?: () => void) {
    const answers = this.attrList
      .map((attribute) =>
        attribute.id === changed.id ? { ...attribute, given: { ...attribute.given, ...change } } : attribute,
      )
      .filter((attribute) => attribute.id === changed.id || hasAnswer(attribute))
      .map(({ id, type, given }) => ({ attr_id: id, ...attributeKinds[type].send(given, 'attr_val_id') }));
    // Answers to what the school no longer asks are taken back.
    const outdated = this.userInfo.attr
      .filter(({ attr_id }) => !this.attrList.some(({ id }) => id === attr_id))
      .map(({ attr_id }) => ({ attr_id, attr_val_id: '' }));
    return this.save(() => SettingApi.setUserAttr(JSON.stringify([...answers, ...outdated])), done);
  }
}

export const personalInfoStore = new PersonalInfoStore();
