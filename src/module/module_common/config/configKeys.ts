/** The configuration group of the same name as last received. */
export const CONFIG_SYSTEM_WEB_CONFIG = 'system_webConfig';
/** The day on which the user closed the download banner. */
export const APP_DOWNLOAD_INFO = 'app_download_info';
