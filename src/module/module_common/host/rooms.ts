import { CourseTypeEnum } from '@common/enum/CourseType';
import { callApp, callHostForUser, hostRecord } from './callHost';

/** What the players need to open a lesson: room, token and user, as the server gave them. */
export interface PlayRecord {
  live_type?: number;
  [field: string]: unknown;
}

interface WatchedTime {
  course_basis_id: number;
  course_periods_id: number;
  total_time: number;
  current_time: number;
  last_time: number;
}

/** Called when the room closes; after a playback with how much was watched. */
export type OnRoomClosed = (answer?: unknown, watched?: WatchedTime) => void;

const ignore = () => undefined;

function liveRoom(courseType: number, sell: boolean, liveType?: number) {
  if (courseType === CourseTypeEnum.OTO_CLASS || courseType === CourseTypeEnum.SMALL_CLASS) return 'playOTOLive';
  if (sell) return 'playZorvSellLive';
  return liveType === 1 ? 'playOTOLive' : 'playScRoomLive';
}

export function playQVNLiveOrPlayBackMedia(
  record: PlayRecord,
  courseType: number,
  live: boolean,
  sell: boolean,
  onClosed: OnRoomClosed = ignore,
) {
  const room = live ? liveRoom(courseType, sell, record.live_type) : 'playBackRoom';
  callHostForUser('liveModule', room, hostRecord(record), onClosed);
}

export function playOTOLiveOrPlayBackMedia(record: PlayRecord, live: boolean, onClosed: OnRoomClosed = ignore) {
  callHostForUser('liveModule', live ? 'playOTOLive' : 'playBackRoom', hostRecord(record), onClosed);
}

export function playFullScreenVideo(record: PlayRecord, onClosed: OnRoomClosed = ignore) {
  callHostForUser('liveModule', 'playFullScreenVideo', hostRecord(record), onClosed);
}

export const initQvnSdk = () => callApp('initQvnSdk', {});

/** The school's choice of what follows when a recorded lesson ends. */
export const configApprecordedResponseEvent = (choice: string) => callApp('configApprecordedResponseEvent', choice);
