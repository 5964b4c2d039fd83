/*
 * Loads the text about the school into an HtmlPage, passing undefined where the outer `about_us`
 * is missing.
 */
import { SettingApi } from '../api/SettingApi';
import { HtmlPage } from '../view/HtmlPage';

export const AboutUsScreen = () => (
  <HtmlPage title={'aboutUs'.itn()} load={async () => (await SettingApi.getAboutUs()).about_us?.about_us} />
);
