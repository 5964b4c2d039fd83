// The phone's clocks in the preview. While it sleeps nothing runs in the app, and on Android the steady clock stops too.
globalThis.phoneSleep = (platform) => {
  const { Date: Moment, performance } = globalThis;
  const steady = performance.now.bind(performance);
  let slept = 0;
  let isAsleep = false;

  function install() {
    globalThis.Date = class extends Moment {
      constructor(...moment) {
        super(...(moment.length ? moment : [Moment.now() + slept]));
      }
      static now = () => Moment.now() + slept;
    };
    if (platform === 'ios') performance.now = () => steady() + slept;
    Object.defineProperty(document, 'visibilityState', { get: () => (isAsleep ? 'hidden' : 'visible') });
  }

  const turn = (off) => {
    isAsleep = off;
    document.dispatchEvent(new Event('visibilitychange'));
  };

  /** Lets so many minutes pass, for the demo school too. */
  return async (minutes) => {
    if (!slept) install();
    turn(true);
    const { headers } = await fetch('/api/app/nav');
    const time = Date.parse(headers.get('date')) + minutes * 60_000;
    await fetch('/demo/clock', { method: 'POST', body: JSON.stringify({ time }) });
    slept += minutes * 60_000;
    turn(false);
  };
};
