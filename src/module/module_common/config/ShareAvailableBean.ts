/** Where pages can be shared to. */
export class ShareAvailableBean {
  qqShare = { is_available: 0 };
  wxShare = { is_available: 0 };
  share_template = { is_available: 0 };

  isQqShareAvailable() {
    return this.qqShare.is_available === 1;
  }

  isWeChatShareAvailable() {
    return this.wxShare.is_available === 1;
  }

  isTemplateAvailable() {
    return this.share_template.is_available === 1;
  }
}
