/** How far a challenge is (`status`). */
export enum ClockinStatusEnum {
  NotBegin = 0,
  Process = 1,
  End = 2,
  Cancel = 3,
}

export enum ClockinTypeEnum {
  Free = 1,
  Fee = 2,
}

/** What a step asks for. */
export enum ClockinActivityItemTypeEnum {
  Question = 1,
  Video = 2,
}

/** The pages that show these load again. */
export enum ClockinRefreshKeys {
  /** The account that bonuses are paid out to. */
  Account = 'Account',
  /** What the user has joined, done and earned. */
  Progress = 'ClockinProgress',
}
