/*
 * Fills the common lesson card for a course bought by itself: a download button at the right, a
 * line for each room where there are two teachers, and the files. The button stands for the normal
 * room and the lines for the big and the small one, so the three downloads of a video stay apart
 * by their room.
 */
import { showStudyPlayBackView } from '@common/enum/CourseStatus';
import { isDoubleTeacher, isFace, isImgTxt } from '@common/enum/CourseType';
import { DOWNLOAD_ROOM_TYPE as Room } from '@common/host/constants';
import { isWeb } from '@common/style/device';
import { observer } from 'mobx-react-lite';
import { downloadLesson } from '../../store/downloadLesson';
import { DownloadButton } from './DownloadButton';
import { Handouts } from './Handouts';
import { LessonCard } from './LessonCard';
import type { LessonRowProps } from './lessonRow';
import { RoomLine } from './RoomLine';

/**
 * The value of is_download that takes the download button away.
 */
const STAYS_WITH_SCHOOL = 2;

/** A lesson of a course that was bought by itself. */
export const StudyDetailItemView = observer(({ data, store, playStudy }: LessonRowProps) => {
  // Decides all that follows, from the button to the rooms, and is handed to the card so that its
  // signs agree.
  const type = data.realType();
  // Matters on the web alone. Number lets both 1 and "1" count, and a missing course_setting gives
  // NaN, which equals nothing, so the button then stays.
  const isKept = isWeb() && Number(globalStore.configStore.configs.course_setting?.is_cached) === 1;
  const canDownload = !isFace(type) && !isImgTxt(type) && data.is_download !== STAYS_WITH_SCHOOL && !isKept;
  // One room with something to show brings up both lines; each then judges its own recording by
  // its own play type.
  const hasRooms =
    isDoubleTeacher(type) && (showStudyPlayBackView(data.play_type) || showStudyPlayBackView(data.min_play_type));
  // Gives back a handler for the room, so calling it while drawing starts no download; that waits
  // for the press.
  const download = (room: Room) => () => void downloadLesson(store, data, room);
  return (
    <LessonCard
      data={data}
      type={type}
      isSelected={store.selectedId === data.id}
      onPress={() => playStudy(data)}
      right={canDownload && <DownloadButton videoId={data.video_id} onPress={download(Room.NORMAL_ROOM_DOWNLOAD)} />}
    >
      {hasRooms && (
        <>
          <RoomLine
            title="大教室回放"
            playType={data.play_type}
            videoId={data.video_id}
            room={Room.BIG_ROOM_DOWNLOAD}
            onPlay={() => playStudy(data, 'big')}
            onDownload={download(Room.BIG_ROOM_DOWNLOAD)}
          />
          <RoomLine
            title="小教室回放"
            playType={data.min_play_type}
            videoId={data.video_id}
            room={Room.SMALL_ROOM_DOWNLOAD}
            onPlay={() => playStudy(data, 'small')}
            onDownload={download(Room.SMALL_ROOM_DOWNLOAD)}
          />
        </>
      )}
      <Handouts data={data} store={store} />
    </LessonCard>
  );
});
