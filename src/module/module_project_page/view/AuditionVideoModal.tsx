/*
 * Fetches a video's token and then opens the player in a modal, which closes when the video ends.
 */
import { showFailure } from '@common/helper/failure/showFailure';
import { notePage } from '@common/helper/page/notePage';
import { Once } from '@common/helper/send/Once';
import { StyleSheet } from '@common/ui';
import { Player } from '@common/view/player/Player';
import { ClockinApi } from '@feature/clockin/api/ClockinApi';

/**
 * Shared by all calls, whichever teacher's video they ask for.
 */
const opening = new Once();

/** Shows a video of a teacher over the page, until it ends. */
export function clickAudition(videoId: number) {
  const isHere = notePage();
  const open = async () => {
    const { token } = await ClockinApi.getVideoToken(videoId);
    // The token may come after the user has left; the video must not open over another page.
    if (!isHere()) return;
    showModal(<Player videoId={videoId} token={token} styles={styles.video} onEnded={() => closeModal()} />);
  };
  opening.run(open).catch(showFailure);
}

const styles = StyleSheet.create({ video: { width: '100%', height: 250 } });
