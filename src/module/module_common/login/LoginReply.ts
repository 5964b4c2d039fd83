/** What the server knows of a user who has just logged in. */
export interface LoginReply {
  remember_token: string;
  id: number;
  mobile?: string;
  /** The school wants the profile filled in before the login counts. */
  need_collect_data?: number | boolean;
  /** 1 for a user whom this login has registered. */
  first_login?: number;
  /** That user's initial password. */
  default_pass?: string;
  isVisitorLogin?: boolean;
}
