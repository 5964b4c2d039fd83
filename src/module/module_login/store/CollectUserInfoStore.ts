import type { AttrBean } from '@common/account/AttrBean';
import { HttpCodeEnum } from '@common/enum/CommonEnums';
import { showFailure } from '@common/helper/failure/showFailure';
import { Once } from '@common/helper/send/Once';
import { LoginApi } from '@common/login/LoginApi';
import { LoginStore } from '@common/login/LoginStore';
import { waitingLogin } from '@common/login/waitingLogin';
import { Declined, hasCode } from '@common/network/failures';
import type { UserAttrBean } from '@feature/setting/bean/UserAttrBean';
import {
  type Attribute,
  type AttributeValue,
  attributeKinds,
  hasAnswer,
  readAttribute,
} from '@feature/setting/store/attributeValue';
import { action, observableRef } from 'mobx';

export interface LocalCity {
  province_id: number;
  city_id: number;
  district_id: number;
  province_name?: string;
  city_name?: string;
  district_name?: string;
}

/** One of the fields that every profile has. */
interface FixedItem<Value = string | number | LocalCity> {
  attr: string;
  is_required: number;
  /** An empty text for none. */
  user_value: Value | '';
}

/** What a school wants to know before a login counts. */
interface CollectData {
  fixed_attr?: Record<string, FixedItem>;
  attrs?: (UserAttrBean & { user_value: Partial<AttrBean> | '' })[];
}

const REQUIRED = 1;

/** Asked for each time: a later page of this tab may have ended it, while the browser kept this one as it was. */
function readLogin() {
  const login = waitingLogin.read();
  if (!login?.remember_token) throw new Declined('请重新登录');
  return login;
}

/** When the login that waits has run out, the page for another one is still below. */
function askForLogin(failure: unknown): never {
  if (hasCode(failure, HttpCodeEnum.LOGIN_TIME_OUT)) globalRouter.popToRoute('login');
  throw failure;
}

export class CollectUserInfoStore {
  @observableRef accessor fixed: Record<string, FixedItem> = {};
  @observableRef accessor attrList: Attribute[] = [];
  readonly sending = new Once();
  /** Whose profile the form shows. */
  private token = '';

  /** The form is done with or given up. */
  dispose() {
    waitingLogin.end();
  }

  async load() {
    const { remember_token } = readLogin();
    // Loaded again, it must not undo what the user has given.
    if (this.token === remember_token) return;
    this.setData(await LoginApi.collectUserInfo<CollectData>(remember_token).catch(askForLogin));
    this.token = remember_token;
  }

  @action private setData({ fixed_attr, attrs }: CollectData) {
    const fixed = Object.entries(fixed_attr ?? {});
    this.fixed = Object.fromEntries(fixed.map(([key, item]) => [key, { ...item, user_value: item.user_value ?? '' }]));
    this.attrList = (attrs ?? [])
      .filter(({ type }) => type in attributeKinds)
      .map(({ user_value, ...attribute }) => readAttribute(attribute, user_value, 'attr_val_id'));
  }

  setFixedAttr(key: string, user_value: FixedItem['user_value']) {
    this.fixed = { ...this.fixed, [key]: { ...this.fixed[key], user_value } };
  }

  setAttribute(id: number, change: Partial<AttributeValue>) {
    this.attrList = this.attrList.map((attribute) =>
      attribute.id === id ? { ...attribute, given: { ...attribute.given, ...change } } : attribute,
    );
  }

  /** The name of the first answer that is missing. */
  private missing() {
    const fixed = Object.values(this.fixed).find(
      ({ is_required, user_value }) => is_required === REQUIRED && user_value === '',
    );
    const own = this.attrList.find(
      ({ is_required, type, given }) => is_required === REQUIRED && !attributeKinds[type].isFilled(given),
    );
    return (fixed ?? own)?.attr;
  }

  setUserAttr() {
    const missing = this.missing();
    if (missing !== undefined) return showToast(`请完善${missing}`);
    const obstacles = this.attrList.flatMap(({ given }) => given.upload.obstacle ?? []);
    if (obstacles.length > 0) return showToast(obstacles[0]);
    const { local_city, ...fixed } = this.fixed;
    const body: Record<string, unknown> = {};
    for (const [key, { user_value }] of Object.entries(fixed)) body[key] = user_value;
    if (local_city?.user_value) {
      const { province_id, city_id, district_id } = local_city.user_value as LocalCity;
      Object.assign(body, { province_id, city_id, district_id });
    }
    const answers = this.attrList
      .filter(hasAnswer)
      .map(({ id, type, given }) => ({ attr_id: id, ...attributeKinds[type].send(given, 'attr_val') }));
    if (answers.length) body.attr = JSON.stringify(answers);
    const send = async () => {
      const login = readLogin();
      await LoginApi.setCollectUserInfo(body, login.remember_token).catch(askForLogin);
      LoginStore.loginSuccessHandler(login, true);
    };
    return this.sending.run(send).catch(showFailure);
  }
}
