export const LoginEvent = {
  /** Somebody has logged in: pages load again. */
  LoginSuccess: 'LoginSuccess',
  /** The login page has closed without leading to another page. */
  HomeLoginSuccess: 'HomeLoginSuccess',
} as const;
