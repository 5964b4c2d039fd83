/** Whether somebody is logged in, and the token. */
export const LOGIN = 'login';
/** The server's whole reply to the last login. */
export const LOGIN_INFO = 'login_info';
