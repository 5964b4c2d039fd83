import { UserInfoBean } from '@common/account/UserInfoBean';
import { AttrTypeEnum } from '@common/enum/CommonEnums';
import { refreshPage } from '@common/event/refresh';
import { onNewUser } from '@common/ground/ground';
import { ifSilent, Stopped } from '@common/network/failures';
import { observableRef } from 'mobx';
import { SettingApi } from '../api/SettingApi';
import type { UserAttrBean } from '../bean/UserAttrBean';
import { type Attribute, type AttributeValue, attributeKinds, hasAnswer, readAttribute } from './attributeValue';

/** The profile has changed: the pages that show it load again. */
export const PersonalInfoKey = 'personalInfo';

interface Profile {
  info: UserInfoBean;
  /** What the school asks, with the user's answers. */
  attributes: Attribute[];
  /** What it asks in ways that this app does not know. */
  unknown: UserAttrBean[];
}

type Change = (profile: Profile) => Profile;

function readProfile(info: UserInfoBean, asked: UserAttrBean[]): Profile {
  const isKnown = ({ type }: UserAttrBean) => type in attributeKinds;
  const read = (attribute: UserAttrBean) => {
    const stored = info.attr.find(({ attr_id }) => attr_id === attribute.id);
    return readAttribute(attribute, stored, 'attr_val');
  };
  return {
    info,
    attributes: asked.filter(isKnown).map(read),
    unknown: asked.filter((attribute) => !isKnown(attribute)),
  };
}

/** All answers, as the school takes them. */
function answersOf({ info, attributes, unknown }: Profile, changed: number) {
  const shown = attributes
    // An identity number travels only when it was changed.
    .filter(
      (attribute) => attribute.id === changed || (attribute.type !== AttrTypeEnum.ID_CARD && hasAnswer(attribute)),
    )
    .map(({ id, type, given }) => ({ attr_id: id, ...attributeKinds[type].send(given, 'attr_val_id') }));
  const others = info.attr
    .filter(({ attr_id }) => !attributes.some(({ id }) => id === attr_id))
    // Answers to what the school no longer asks are taken back.
    .map(({ attr_id, attr_val }) => ({
      attr_id,
      attr_val_id: unknown.some(({ id }) => id === attr_id) ? attr_val : '',
    }));
  return [...shown, ...others];
}

/** The user's profile. It shows a change at once, and forgets what the school refuses. */
export class PersonalInfoStore {
  /** What the school has. */
  @observableRef private accessor saved = readProfile(new UserInfoBean(), []);
  /** On their way, the oldest first. */
  @observableRef private accessor changes: Change[] = [];
  private newest: Promise<unknown> = Promise.resolve();

  get profile() {
    return this.changes.reduce((profile, change) => change(profile), this.saved);
  }

  async load() {
    const { saved } = this;
    const [info, asked] = await Promise.all([SettingApi.getUserInfo(), SettingApi.getUserAttribute()]);
    // Asked before the school took a change, which makes the page load again.
    if (saved === this.saved) this.saved = readProfile(info, asked ?? []);
  }

  /** For a page that was opened by itself, or after somebody else. */
  async loadOnce() {
    if (this.saved.info.id !== globalStore.accountStore.user_id) await this.load();
  }

  forget() {
    this.saved = readProfile(new UserInfoBean(), []);
    this.changes = [];
  }

  /** Some of the fields that every profile has. */
  changeInfo(fields: Partial<UserInfoBean>, send: () => Promise<unknown>) {
    return this.save((profile) => ({ ...profile, info: { ...profile.info, ...fields } }), send);
  }

  /** The answer to what the school asks. */
  changeAnswer(id: number, answer: Partial<AttributeValue>) {
    const give = (attribute: Attribute) =>
      attribute.id === id ? { ...attribute, given: { ...attribute.given, ...answer } } : attribute;
    const change: Change = (profile) => ({ ...profile, attributes: profile.attributes.map(give) });
    return this.save(change, async () => {
      // Another device may have changed the others.
      const info = await SettingApi.getUserInfo();
      const { attributes, unknown, info: known } = this.saved;
      // Its user has gone.
      if (info.id !== known.id) throw new Stopped();
      this.saved = readProfile(info, [...attributes, ...unknown]);
      await SettingApi.setUserAttr(JSON.stringify(answersOf(change(this.saved), id)));
    });
  }

  /** One after the other: an answer takes all others along. */
  private async save(change: Change, send: () => Promise<unknown>) {
    this.changes = [...this.changes, change];
    const saving = this.newest.then(async () => {
      // Its user has gone.
      if (!this.changes.includes(change)) throw new Stopped();
      try {
        await send();
        if (this.changes.includes(change)) this.saved = change(this.saved);
      } finally {
        this.changes = this.changes.filter((other) => other !== change);
      }
    });
    this.newest = saving.catch(() => undefined);
    const showAnew = () => {
      refreshPage(PersonalInfoKey, true);
      globalStore.accountStore.loadUseInfo();
    };
    await saving.catch(ifSilent(showAnew));
    showAnew();
  }
}

export const personalInfoStore = new PersonalInfoStore();
onNewUser(() => personalInfoStore.forget());
