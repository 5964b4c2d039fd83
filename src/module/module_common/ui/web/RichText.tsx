import { checkEmpty } from '@common/helper/value/checkEmpty';
import type { ComponentProps } from 'react';
import { CommonWebComponent } from './CommonWebComponent';

type WebProps = ComponentProps<typeof CommonWebComponent>;

interface RichTextProps
  extends Pick<WebProps, 'htmlBackgroundColor' | 'imgIsNeedPreview' | 'imgIsNotFloat' | 'sendsForms'> {
  /** A fragment of HTML, as the school wrote it. */
  nodes?: string;
  /** Told whenever the text takes another height. */
  onContentHtmlHeight?(height: number): void;
}

/** A school's text at its whole height, for pages that scroll. */
export const RichText = ({ nodes, onContentHtmlHeight, ...look }: RichTextProps) =>
  checkEmpty(nodes) ? null : (
    <CommonWebComponent {...look} html={nodes} showCalculatedHeight webCalculatedHeightCallBack={onContentHtmlHeight} />
  );
