import type { RoomInfo, StudentRoom } from '@common/bean/playBeans';
import type { PlayRecord } from '@common/host/rooms';

export const firstOf = <Entry>(entry: Entry | Entry[]) => (Array.isArray(entry) ? entry[0] : entry);

/** A student's room as the phone's players take it: of two fields with one name the later one counts. */
export function playRecord(room: StudentRoom, chapter_id: string, periods_id: string): PlayRecord {
  const { double_speed_play, enable_live_sell, course_id, course_type, live_type } = room;
  const user_number = String(room.user_info.user_number);
  const place: Partial<RoomInfo> = firstOf(room.room_info);
  return {
    ...firstOf(room.token_info),
    user_name: room.user_info.user_name,
    chapter_id,
    periods_id,
    double_speed_play,
    enable_live_sell,
    course_id,
    course_type,
    live_type,
    ...place,
    user_number,
  };
}
