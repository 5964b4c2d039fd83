import { isWeb } from '@common/style/device';

const MARK = 'rich-text-img-preview';

/** Shows marked pictures of the web page closely when they are pressed. */
export class RichTextHelper {
  static bindRichTextImgPreview() {
    if (isWeb()) document.addEventListener('click', RichTextHelper.listener);
  }

  static removeBindRichTextImgPreview() {
    if (isWeb()) document.removeEventListener('click', RichTextHelper.listener);
  }

  static listener({ target }: MouseEvent) {
    const picture = target as HTMLImageElement;
    if (picture.classList.contains(MARK)) globalRouter.push('bigImage', { images: [{ url: picture.currentSrc }] });
  }
}
