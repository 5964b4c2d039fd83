/*
 * Shows one room's recording as a line with a title, a pill to play it and, outside the web, a
 * pill to download it. The state of play decides whether there is a recording, the download state
 * comes from the phone, and both only colour the pills. PillButton is shared with the replays of
 * class lessons.
 */
import { PlayStatus } from '@common/enum/CourseStatus';
import type { DOWNLOAD_ROOM_TYPE } from '@common/host/constants';
import { isWeb } from '@common/style/device';
import { StyleSheet, Text, Touchable } from '@common/ui';
import { DownloadHelper } from '@common/view/download/DownloadHelper';
import { useDownloadProgress } from '@common/view/download/useDownloadProgress';
import { View } from 'react-native';

interface RoomLineProps {
  title: string;
  /** How far the lesson is in this room. */
  playType: number;
  /**
   * Both rooms of a lesson come with the same videoId, so only the room tells their downloads
   * apart. Each lookup needs the two together.
   */
  videoId: number;
  room: DOWNLOAD_ROOM_TYPE;
  onPlay(): void;
  onDownload(): void;
}

/** The recording of one room of a lesson with two teachers. */
export function RoomLine({ title, playType, videoId, room, onPlay, onDownload }: RoomLineProps) {
  const isDownloaded = useDownloadProgress(videoId, room) === 100;
  // Each room has its own state, so one line can be ready while the other is still grey.
  const hasRecording = playType === PlayStatus.END_PLAY_BACK;
  return (
    <View style={styles.line}>
      <Text style={styles.title}>{title}</Text>
      <PillButton title="查看" isEnabled={hasRecording} onPress={onPlay} />
      {!isWeb() && (
        <PillButton
          title={DownloadHelper.getDownloadStateText(videoId, room)}
          isEnabled={hasRecording || isDownloaded}
          onPress={() => hasRecording && onDownload()}
        />
      )}
    </View>
  );
}

/** Grey where there is nothing to play; a press marks the lesson all the same. */
export function PillButton({ title, isEnabled, onPress }: { title: string; isEnabled: boolean; onPress(): void }) {
  // Only the colour follows isEnabled; the Touchable stays active. A caller that must refuse a
  // press does so in its onPress, as the download pill does by asking for hasRecording first.
  const color = isEnabled ? globalColors.mainColor : '#cccccc';
  return (
    <Touchable style={[styles.button, { borderColor: color }]} onPress={onPress}>
      <Text style={[styles.buttonText, { color }]}>{title}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  line: { marginTop: 10, marginLeft: 13, flexDirection: 'row', alignItems: 'center', columnGap: 10 },
  title: { flex: 1, fontSize: 13, color: globalColors.contentColor },
  button: { height: 26, paddingHorizontal: 14, borderWidth: 1, borderRadius: 13, justifyContent: 'center' },
  buttonText: { fontSize: 12 },
});
