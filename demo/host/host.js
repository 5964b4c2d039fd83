// The phone of the preview: the native modules that the app finds on a real one. Every call is kept in
// nativeHost.calls; nativeHost.answers may be changed at any time, and globalThis.hostAnswers before the page starts.
(() => {
  // A web page that the phone's app shows is no phone itself.
  if (window !== window.parent && window.parent.nativeHost) return;
  // Read at once, while the script itself runs: document.currentScript is null in any later
  // callback.
  const platform = document.currentScript.dataset.phone;
  // The phones' engine lacks them.
  for (const name of ['toReversed', 'toSorted', 'toSpliced', 'with']) delete Array.prototype[name];
  // The same four numbers reach the app through getNativeSafeAreaInsets and shape the style sheet
  // below, so the app's layout and the drawn bars agree.
  const insets = { top: platform === 'ios' ? 47 : 24, right: 0, bottom: platform === 'ios' ? 34 : 48, left: 0 };
  const calls = [];
  // A phone has the app's code already, and the page need not ask anything ahead of it.
  globalThis.askedAhead = {};
  globalThis.fetch = globalThis.phoneFetch(platform);
  // nativeHost is looked up at each call because it is created only further down, after send has
  // been handed to the helpers. An event that comes before the app has set onEvent is dropped.
  const send = (name, payload) => globalThis.nativeHost.onEvent?.(name, payload);

  /** Tells a person what a real phone would now do. With a button, the note stays until it is pressed. */
  function note(text, button, onPress) {
    // Only one note shows at a time. The timer of an earlier note removes its own box, so it
    // cannot take away the one that replaced it.
    document.querySelector('#phone-note')?.remove();
    const box = document.body.appendChild(document.createElement('div'));
    box.id = 'phone-note';
    box.role = 'status';
    box.textContent = `手机：${text}`;
    if (!button) return setTimeout(() => box.remove(), 3000);
    const close = box.appendChild(document.createElement('button'));
    close.textContent = button;
    close.onclick = () => {
      box.remove();
      onPress();
    };
  }

  // The answer is made once, when the table of answers is built, so a promise given here is the
  // same one at every call.
  const says = (text, answer) => () => {
    note(text);
    return answer;
  };
  // Makes the opener of one kind of room. The record may come as an object or as JSON text.
  // Nothing is reported until the note's button is pressed; then onClosed, if given, hears how
  // long the note stood there: after 90.4 seconds, current_time and last_time are both 90.
  const room = (name) => (record, onClosed) => {
    const play = typeof record === 'string' ? JSON.parse(record) : record;
    const start = Date.now();
    note(`正在播放${name}，房间 ${play.room_id}，课次 ${play.video_id}`, '退出', () => {
      const { course_id: course_basis_id, course_periods_id } = play;
      const current_time = Math.round((Date.now() - start) / 1000);
      onClosed?.('', { course_basis_id, course_periods_id, total_time: 5400, current_time, last_time: current_time });
    });
  };
  const share = ({ scene }, onDone) => {
    // The scene is an index into this list: 1 is 朋友圈, and a missing or higher number falls back to
    // 其他应用.
    note(`分享到${['微信好友', '朋友圈', 'QQ', 'QQ空间'][scene] ?? '其他应用'}`);
    onDone?.();
  };
  /** The payment app's own sheet; gives what the user does there. */
  const pay = (payment) => {
    const sheet = document.body.appendChild(document.createElement('iframe'));
    Object.assign(sheet, { id: 'phone-cashier', title: '付款', src: `/demo/cashier?payment=${payment}` });
    sheet.dataset.phone = 'phone';
    // Settles only when the sheet reports an outcome. After 'unsaid' the sheet is gone but the
    // promise stays open for good, so the app's own call never returns and it has to find out
    // about the payment by itself.
    return new Promise((resolve) =>
      sheet.addEventListener('paid', ({ detail }) => {
        sheet.remove();
        // Whoever comes back by hand is announced by nobody: the app only notices that it is in front again.
        if (detail === 'unsaid') document.dispatchEvent(new Event('visibilitychange'));
        else resolve(detail);
      }),
    );
  };
  const aliPay = async (order) => {
    // The order is a query string, and its biz_content holds JSON with the payment's number. What
    // the user did in the sheet then picks the reply: 'cancelled' gives resultStatus 6001.
    // Failures are ordinary replies here, while weChatPay rejects.
    const { out_trade_no } = JSON.parse(new URLSearchParams(order).get('biz_content') ?? '{}');
    return {
      paid: { resultStatus: '9000' },
      failed: { resultStatus: '4000', memo: '订单支付失败' },
      cancelled: { resultStatus: '6001', memo: '用户中途取消' },
    }[await pay(out_trade_no)];
  };
  const weChatPay = async ({ prepayid }) => {
    // Code 0 is falsy, so 'paid' resolves with errCode 0, while 'failed' and 'cancelled' reject
    // with code -1 and -2.
    const errCode = { paid: 0, failed: -1, cancelled: -2 }[await pay(prepayid)];
    return errCode ? Promise.reject({ code: errCode }) : { errCode };
  };
  /** The host's own pages; where coins are bought, a press buys some. */
  const toPage = (page) => {
    if (page !== 'gold/my_gold') return note(`打开原生页面 ${page}`);
    note('充值 100 金币', '付款', async () => {
      // The token is read when the button is pressed, not when the page is opened, so the coins go
      // to whoever is logged in then. The event is sent only after the school has answered, so
      // that an app that reloads its balance finds the new one.
      const { token } = globalThis.globalStore.accountStore;
      await fetch('/demo/coins', { method: 'POST', headers: { authorization: `Bearer ${token}` } });
      if (platform === 'ios') send('goldStatusChange');
    });
  };
  // The keys must be there even though their values are undefined: the modules are built from the
  // keys, so each of these becomes a method that is recorded in calls and returns nothing.
  const silent = (...methods) => Object.fromEntries(methods.map((method) => [method, undefined]));

  let account = '';
  let eyeProtect = false;
  let orientation = 'PORTRAIT';
  const turn = (to) => {
    // Turning to where the phone already is sends no events.
    if (to === orientation) return;
    // Set before the events go out, so a listener that asks getOrientation is given the new value.
    orientation = to;
    // The frame around a phone on a wide screen turns too.
    frameElement?.toggleAttribute('data-landscape', to === 'LANDSCAPE');
    send('orientationDidChange', { orientation });
    send('specificOrientationDidChange', { specificOrientation: orientation });
    if (platform === 'android') send('key_landscape_screen', { isLandScape: to === 'LANDSCAPE' });
  };

  const answers = {
    AppActionModule: {
      getAppNetworkHost: `${location.origin}/`,
      getWechatShareId: 'wx0000000000000000',
      getWechatUniversallink: `${location.origin}/app/`,
      getBuglyAppId: 'demo',
      getPlayDomianAppId: 'demo',
      getDeviceId: 'demo-phone',
      getAppName: '网校',
      getVersionName: '1.0.0',
      getVersionCode: '1',
      getNativeSafeAreaInsets: insets,
      appCompareStatus: '1',
      getIsAppstore: '0',
      isNeedAppleView: '1',
      isNeedGuestView: '1',
      isWeChatAppInstalled: '1',
      isQQAppInstalled: '1',
      isHarmonyOs: false,
      saveInfo: (reply) => {
        // Kept in memory only, so a reload of the page forgets the account, unlike the cache
        // below, which lives in localStorage.
        account = reply;
      },
      getNativeAccountInfo: () => account,
      logout: () => {
        account = '';
      },
      authorLogin: says('打开授权登录', Promise.resolve({ access_token: 'demo', openId: 'demo', unionid: 'demo' })),
      deleteOauth: Promise.resolve(),
      getCacheSize: '12.5M',
      clearCache: says('清除缓存'),
      // The prefix keeps these entries apart from what the page itself stores. An unknown key
      // gives an empty text, not null.
      getCacheForKey: (key) => localStorage.getItem(`phone:${key}`) ?? '',
      setCacheForKey: (key, value) => localStorage.setItem(`phone:${key}`, value),
      switchEyeProtect: (on) => {
        eyeProtect = on;
        note(on ? '打开护眼模式' : '关闭护眼模式');
      },
      // Answers with the text 'true' or 'false', not with a boolean.
      getEyeProtect: () => String(eyeProtect),
      // The timer lets the call return first; the event follows it, as setTimeout hands its third
      // argument to send.
      chackClipboard: () => setTimeout(send, 0, 'nativeChackClipboard'),
      gotoWx: says('打开微信'),
      gotoWeb: (address) => note(`在浏览器中打开 ${address}`),
      toPage,
      goToAppScore: says('打开应用商店评分'),
      checkAppUpdate: says('已是最新版本'),
      ...globalThis.phoneDownloads({ send, note }),
      ...silent('initQvnSdk', 'checkAppPurchaseReceiptPay', 'setPushAliasAndType', 'setPushTag', 'initProtectEye'),
      ...silent('configApprecordedResponseEvent', 'configDownloadRequestToken', 'setBadgerNumber', 'setEnable'),
      ...silent('nativeLinkToAppPage', 'appLinkToMainSuccess', 'ZCServer', 'popAppPage'),
    },
    liveModule: {
      initSdkDomain: undefined,
      playOTOLive: room('小班直播'),
      playZorvSellLive: room('带货直播'),
      playScRoomLive: room('直播'),
      playBackRoom: room('回放'),
      playFullScreenVideo: room('视频'),
    },
    AliPayModule: { pay: aliPay },
    WeChat: { registerApp: undefined, pay: weChatPay },
    QvnVideoView: globalThis.phoneVideo({ platform, send, turn }),
    // The phone's own button, drawn into the page.
    WXCustomAppleView: {
      draw: (element) => {
        // Without an element there is nothing to draw into, as when a React ref is cleared with
        // null.
        if (!element) return;
        element.innerHTML = '<button id="phone-apple">通过Apple登录</button>';
        element.firstChild.onclick = () =>
          send('appleLogin', JSON.stringify({ jwt_token: 'demo', apple_openid: 'demo', password: '' }));
      },
    },
    AppShareModule: { share },
    WeChatModule: { share },
    PermissionDialog: { show: Promise.resolve(1) },
    Orientation: {
      // Answers through a callback whose first argument is the error, here null.
      getOrientation: (answer) => answer(null, orientation),
      getSpecificOrientation: (answer) => answer(null, orientation),
      lockToPortrait: () => turn('PORTRAIT'),
      lockToLandscape: () => turn('LANDSCAPE'),
      // Left and right are not told apart: both end in the same LANDSCAPE.
      lockToLandscapeLeft: () => turn('LANDSCAPE'),
      lockToLandscapeRight: () => turn('LANDSCAPE'),
      unlockAllOrientations: undefined,
    },
    GrowingIO: silent('setUserId', 'clearUserId'),
    Bugly: silent('start'),
  };
  // Must run before the modules are built, so that methods added here become callable as well.
  // Each module named in hostAnswers has to exist in answers, since Object.assign throws on an
  // undefined target.
  for (const [module, changed] of Object.entries(globalThis.hostAnswers ?? {})) Object.assign(answers[module], changed);

  const callable = (module) => (method) => [
    method,
    (...values) => {
      calls.push({ module, method, arguments: values });
      // Looked up at each call, not when the modules are built, which is why a changed answer
      // counts from the next call on. A function is called with the app's values; anything else is
      // returned as it stands. A method name added to nativeHost.answers later gets no wrapper.
      const answer = answers[module][method];
      return typeof answer === 'function' ? answer(...values) : answer;
    },
  ];
  const modules = Object.fromEntries(
    Object.keys(answers).map((module) => [
      module,
      Object.fromEntries(Object.keys(answers[module]).map(callable(module))),
    ]),
  );
  // A plain value, not a method, so it is set after the wrapping; within answers it would have
  // become a function.
  modules.Orientation.initialOrientation = orientation;

  // Links to this address lead into the app, whatever port it is served on.
  globalThis.schoolSettings = { WEB_URL: location.origin, ...globalThis.schoolSettings };
  const exitApp = says('退出应用');
  const openURL = async (address) => void note(`打开 ${address}`);
  // Gives back the function that closes the keyboard and tells whether one was open; the back
  // button relies on that.
  const closeKeyboard = globalThis.phoneKeyboard({ platform, insets, send });
  globalThis.nativeHost = { platform, statusBarHeight: insets.top, modules, calls, answers, send, exitApp, openURL };
  globalThis.nativeHost.sleep = globalThis.phoneSleep(platform);

  if (platform === 'android') {
    // The script runs in the head, where document.body does not exist yet.
    document.addEventListener('DOMContentLoaded', () => {
      const back = document.body.appendChild(document.createElement('button'));
      back.id = 'phone-back';
      back.ariaLabel = '手机的返回键';
      back.tabIndex = -1;
      // Keeps the focus in the field during the press. Otherwise a slow press would let the
      // keyboard close by itself before the click, and the click would then go back a page as
      // well.
      back.onmousedown = (event) => event.preventDefault();
      // What nobody answers leads back a page.
      back.onclick = () => closeKeyboard() || globalThis.nativeHost.onBack() || globalThis.globalRouter.goBack();
    });
  }

  // The app measures a phone's safe area by an element padded with it; a browser on a desk has none to give.
  const style = document.head.appendChild(document.createElement('style'));
  // The first rule finds its element by the text of the inline style, and needs !important because
  // an inline style otherwise wins over a style sheet. The note sits 60px above the lower inset,
  // so at 94px on iOS and 108px on Android.
  style.textContent = `
    div[style*="safe-area-inset-top"] { padding: ${insets.top}px 0 ${insets.bottom}px !important; }
    body::before, body::after {
      position: fixed; left: 0; right: 0; z-index: 9999; pointer-events: none;
      background: url(/demo/host/${platform}.svg) top / 375px no-repeat; content: '';
    }
    body::before { top: 0; height: ${insets.top}px; }
    body::after { bottom: 0; height: ${insets.bottom}px; background-position: bottom; }
    #phone-back {
      position: fixed; bottom: 0; left: 0; z-index: 9999; width: 125px; height: ${insets.bottom}px; border: 0;
      background: none; cursor: pointer;
    }
    #phone-apple {
      width: 100%; height: 100%; padding: 0 0 0 20px; border: 0; border-radius: 6px; color: #fff; cursor: pointer;
      background: #000 url(/pictures/icons/filled/brand-apple-ffffff.svg) 8px center / 18px no-repeat;
    }
    .phone-video { position: relative; display: flex; width: 100%; height: 100%; background: #000; }
    .phone-video video { width: 100%; }
    .phone-video button { position: absolute; top: 8px; right: 8px; border: 0; border-radius: 12px; padding: 4px 10px;
      background: #0009; color: #fff; font: 12px sans-serif; cursor: pointer; }
    .phone-video button + button { right: 62px; }
    .phone-video .phone-video-close { display: none; }
    /* The floating window lies over every page. */
    body > .phone-video { position: fixed; right: 10px; bottom: 100px; z-index: 9997; width: 200px; height: 112px; }
    body > .phone-video button { display: none; }
    body > .phone-video .phone-video-close { right: 8px; display: block; }
    #phone-cashier { position: fixed; inset: 0; z-index: 9998; width: 100%; height: 100%; border: 0; }
    #phone-note {
      position: fixed; bottom: ${insets.bottom + 60}px; left: 50%; z-index: 9999; transform: translateX(-50%);
      display: flex; gap: 12px; align-items: center; box-sizing: border-box; max-width: 90%; padding: 10px 16px;
      border-radius: 20px; background: rgba(30, 30, 32, 0.88); color: #fff; font: 13px/18px sans-serif;
    }
    #phone-note button { flex: none; border: 0; background: none; color: #ff8f8f; font: inherit; cursor: pointer; }
  `;
})();
