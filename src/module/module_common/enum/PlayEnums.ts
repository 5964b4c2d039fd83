/** How far a lesson is (`play_type`). */
export enum PlayTyepEnum {
  NOSTART = 1,
  PLAYING = 2,
  STOPPLAY = 3,
  REPLAY = 4,
  NOREPLAY = 5,
}

/** The `type` with which a room is asked for. */
export enum RoomTypeEnum {
  /** The normal room, or the big one of a course with two teachers. */
  OTHER = 1,
  SMALLROOM = 2,
  CLASS = 3,
  /** One-to-one and one-to-many lessons by appointment. */
  OTOANDOTC = 4,
  CLASSMEETING = 5,
}

/** How many students a class teaches at a time. */
export enum ClassLiveStatus {
  OTO_CLASS = 1,
  OTD_CLASS = 2,
  GROUP_CLASS = 3,
}

/** What follows when a recorded lesson ends (`recorded_response_event` of the course settings). */
export enum ResponseEventStatus {
  CONTINUE = 1,
  STOP = 2,
  LOOP = 3,
}

/** What a video is doing: the numbers of iOS. Android's are others; `readPlayStatus` translates them. */
export enum QVNVideoPlayStatusEnum {
  QVNVideoPlayStatusUnload = 0,
  QVNVideoPlayStatusLoading = 1,
  QVNVideoPlayStatusStalled = 2,
  QVNVideoPlayStatusReady = 3,
  QVNVideoPlayStatusPlaying = 4,
  QVNVideoPlayStatusPaused = 5,
  QVNVideoPlayStatusFailed = 6,
  QVNVideoPlayStatusReachEnd = 7,
  QVNVideoPlayStatusStopped = 8,
}

export enum QVNLayoutTypeEnum {
  QVNLayoutType_Vertical = 1,
  QVNLayoutType_FullHorizon = 2,
}

/** Which of its controls the phone's player shows. */
export enum QVNPlayTypeEnum {
  QVNPlayScreenNormalType = 1,
  QVNPlayScreenFullScreenType = 2,
  QVNPlayScreenSimpleType = 3,
  QVNPlayNoFullSimpleType = 4,
}
