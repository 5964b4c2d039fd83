// The phone's downloads in the preview. Each takes twenty seconds, also while the page is loaded again.
globalThis.phoneDownloads = ({ send, note }) => {
  const read = (record) => (typeof record === 'string' ? JSON.parse(record) : record);
  const keyOf = (name) => `phone:download:${name.join(':')}`;

  function progress(...name) {
    // Progress is worked out from the stored start time alone, so no timer runs: 200 ms make one
    // percent, and 5 seconds after the start it gives 25. A download that was never started gives
    // undefined.
    const start = localStorage.getItem(keyOf(name));
    return start === null ? undefined : Math.min(100, Math.floor((Date.now() - start) / 200));
  }
  const isDone = (...name) => (progress(...name) === 100 ? '1' : '0');
  // Undefined is never below 100, so a download that was never started answers '0' here and to
  // isDone alike.
  const isUnderWay = (...name) => (progress(...name) < 100 ? '1' : '0');

  /** Real phones take ids as text only. */
  const ofVideo = (answer) => (id, room) => {
    if (typeof id !== 'string') throw new TypeError(`${typeof id} in place of a text`);
    return answer(id, room);
  };

  function start(name, title, change) {
    // Asking again for a known download keeps its first start time, so its progress does not fall
    // back to 0; the note and the event still go out.
    if (progress(...name) === undefined) localStorage.setItem(keyOf(name), Date.now());
    note(`正在下载${title}`);
    send('downLoadManagerPropertyChange', change);
  }

  return {
    downloadVideoInfo: (record) => {
      const info = read(record);
      start([info.QVNDownloadVideoId, info.QVNRoomType], info.QVNCoursePeriodTitle ?? '课程', info);
    },
    downloadFileInfo: (record) => {
      const { fileUrl, fileName } = read(record);
      start([fileUrl], fileName, {});
    },
    isValidateCompleteItemWithVideoId: ofVideo(isDone),
    isValidateDownloadingItemWithVideoId: ofVideo(isUnderWay),
    getValidateDownloadingProgressWithVideoId: ofVideo((...name) => progress(...name) ?? 0),
    getValidateDownloadingItemWithVideoId: '',
    isValidateCompleteItemWithFileUrl: isDone,
    isValidateDownloaingItemWithFileUrl: isUnderWay,
  };
};
