/** Where pages can be shared to. */
export class ShareAvailableBean {
  qqShare = { is_available: 0 };
  wxShare = { is_available: 0 };
  share_template = { is_available: 0 };

  isQqShareAvailable() {
    // `Number()` makes a reply's text `'1'` count like 1; a missing value becomes NaN, so the
    // answer is false.
    return Number(this.qqShare.is_available) === 1;
  }

  isWeChatShareAvailable() {
    return Number(this.wxShare.is_available) === 1;
  }

  isTemplateAvailable() {
    return Number(this.share_template.is_available) === 1;
  }
}
