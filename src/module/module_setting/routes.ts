/*
 * Declares which parameters the settings routes take, and ties each route to its screen and path.
 * The merged interface serves the type checker, while `params` in the table says how values are
 * read and written at run time, so a change to one has to be made in the other too. `aboutUs` and
 * `agreement` are the two routes marked as public. `agreement` has no title here, because its
 * screen picks one by the source.
 */
import { ProtocolType } from '@common/enum/CommonEnums';
import { lazyScreens } from '@common/navigation/lazyScreens';
import { flag, number, type ParamKind, secret, text } from '@common/navigation/params';
import type { RouteTable } from '@common/navigation/routes';

/**
 * Adds to the shared interface instead of replacing it. `RouteParams['setInfo']` in SetInfoScreen
 * is read from here; an empty object stands for a route without parameters.
 */
declare module '@common/navigation/routes' {
  interface RouteParams {
    setting: {};
    /** `setPwd`: changes the user's own, else that of `mobile`, which somebody has forgotten. */
    passWord: { mobile?: string; setPwd?: boolean };
    aboutUs: {};
    agreement: { source: ProtocolType };
    parentalSupervision: {};
    /** `source`: a brand of phones. */
    regulatoryDetails: { source: string };
    realName: {};
    /** The name and the identity-card number of a verified user. */
    certificationPassed: { auth_name?: string; auth_num?: string };
    feedback: {};
    currentVersion: {};
    cancellation: {};
    mobileVerify: {};
    /** `code`: was sent to the user's number, and deletes the account. */
    confirmCancellation: { code: string };
    personalInformation: {};
    /** Changes one text of the profile; `id`: the attribute that it answers. */
    setInfo: { type: 'nickname' | 'attr' | 'address'; id?: number };
  }
}

/**
 * The import stands inside a function, so the screens are loaded when that is called and not
 * together with this table.
 */
const screen = lazyScreens(() => import('./screens'));

const source: ParamKind<ProtocolType> = {
  // An address can contain any text. Only a value of the enum passes; the rest becomes undefined,
  // for which AgreementScreen has a default.
  parse: (value) => Object.values(ProtocolType).find((known) => known === value),
  write: (value) => value,
};

/**
 * `itn()` runs once for each title, when this module is evaluated, and not each time a screen
 * opens. Parameters marked `secret` are not kept in the address, so after a reload their screens
 * have to cope without them, as ConfirmCancellationScreen does for `code`.
 */
export const SettingRoutes: RouteTable = {
  setting: { screen: screen('SettingsScreen'), path: 'setting', title: 'setting'.itn() },
  passWord: {
    screen: screen('SetPasswordScreen'),
    path: 'password',
    title: 'passWord'.itn(),
    params: { mobile: secret, setPwd: flag },
  },
  aboutUs: { screen: screen('AboutUsScreen'), path: 'about_us', title: 'aboutUs'.itn(), isPublic: true },
  agreement: { screen: screen('AgreementScreen'), path: 'agreement', params: { source }, isPublic: true },
  parentalSupervision: {
    screen: screen('ParentalSupervisionScreen'),
    path: 'parental_supervision',
    title: 'parentalSupervision'.itn(),
  },
  regulatoryDetails: {
    screen: screen('RegulatoryDetailsScreen'),
    path: 'regulatory_details',
    title: 'regulatoryDetails'.itn(),
    params: { source: text },
  },
  realName: { screen: screen('RealNameScreen'), path: 'real_name', title: 'realName'.itn() },
  certificationPassed: {
    screen: screen('CertificationPassedScreen'),
    path: 'certification_pass',
    title: 'realName'.itn(),
    params: { auth_name: secret, auth_num: secret },
  },
  feedback: { screen: screen('FeedbackScreen'), path: 'feedback', title: 'feedback'.itn() },
  currentVersion: { screen: screen('CurrentVersionScreen'), path: 'current_version', title: 'currentVersion'.itn() },
  cancellation: { screen: screen('CancellationScreen'), path: 'cancellation', title: 'cancellation'.itn() },
  mobileVerify: {
    screen: screen('MobileVerifyScreen'),
    path: 'mobile_verify',
    title: 'mobileVerify'.itn(),
  },
  confirmCancellation: {
    screen: screen('ConfirmCancellationScreen'),
    path: 'confirm_cancellation',
    title: 'confirmCancellation'.itn(),
    params: { code: secret },
  },
  personalInformation: {
    screen: screen('PersonalInfoScreen'),
    path: 'personal_information',
    title: 'personalInformation'.itn(),
  },
  setInfo: {
    screen: screen('SetInfoScreen'),
    path: 'set_info',
    title: 'setInfo'.itn(),
    params: { type: text as ParamKind<'nickname' | 'attr' | 'address'>, id: number },
  },
};
