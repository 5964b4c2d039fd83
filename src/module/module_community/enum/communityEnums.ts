export enum GroupType {
  /** The group that comes with a class. */
  CLASSES = 1,
  /** Anybody may join. */
  COMMUNITY = 2,
}

export enum IsAddGroupEnum {
  YES = 1,
  No = 2,
}

/** What a post shows beside its text. */
export enum CommunityPostType {
  IMAGE = 1,
  VIDEO = 2,
}

/** Who wrote a post; all others are ordinary members. */
export enum UseTypeEnum {
  TEACHER = 2,
  ASSIST = 3,
  OFFICIAL = 4,
  MASTER = 5,
}

/** Whose posts a class's page lists. */
export enum POSTSORT {
  ALL = 1,
  MINE = 2,
}

/** Where a post is shown. */
export enum RefreshKey {
  COMMUNITYKEY = 1,
  COMMUNITYDETAILKEY = 2,
  POSTDETAILKEY = 3,
  CLASSESCOMMUNITY = 4,
  MYCOMMUNITY = 5,
}
