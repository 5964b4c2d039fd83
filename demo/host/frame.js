// Sizes follow the window, so a wide one shows the app in the frame of a phone. A phone itself may be held sideways.
(() => {
  if (window !== window.top || Math.min(window.innerWidth, screen.width, screen.height) <= 500) return;
  const phone = /phone=(\w+)/.exec(document.cookie)?.[1] ?? 'off';
  const link = (name, text) => `<a href="/phone/${name}" ${name === phone ? 'aria-current="true"' : ''}>${text}</a>`;

  // The open template keeps the rest of the page from running: the app runs in the frame only.
  document.write(`
    <style>
      body { display: flex; gap: 48px; align-items: center; height: 100vh; margin: 0;
        overflow: hidden; background: linear-gradient(135deg, #faf5f3, #e9edf4); font: 15px/1.6 sans-serif; }
      body::after { flex: 1; content: ''; }
      nav { display: grid; flex: 1; gap: 4px; justify-items: end; }
      a { padding: 8px 20px; border-radius: 20px; color: #666; text-decoration: none; }
      a:hover { background: #ffffff90; }
      a[aria-current] { background: #fff; color: #df1b1b; box-shadow: 0 2px 10px #3333660f; }
      iframe { flex: none; width: 375px; height: 812px; border: 10px solid #1d1d1f; border-radius: 50px;
        background: #fff; box-shadow: 0 24px 70px #33336640; }
      iframe[data-landscape] { width: 812px; height: 375px; }
    </style>
    <nav>${link('off', '网页版')}${link('ios', 'iPhone')}${link('android', 'Android')}</nav>
    <iframe title="手机"></iframe><template>`);

  const frame = document.querySelector('iframe');
  frame.src = location.href;
  const scale = () => {
    frame.style.scale = Math.min(1, window.innerHeight / 872);
  };
  scale();
  window.addEventListener('resize', scale);
  setInterval(() => {
    const { location: inner, document: page } = frame.contentWindow;
    if (inner.protocol === 'about:' || inner.href === location.href) return;
    history.replaceState(null, '', inner.href);
    document.title = page.title;
  }, 200);
})();
