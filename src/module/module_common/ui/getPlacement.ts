/*
 * Computes positions from sizes that are already measured. The bubble's are in the trigger's
 * coordinates, the arrow's count from the bubble's own corner.
 */
import { getWindowWidth } from '@common/style/device';
import { adapterSize } from '@common/style/ScaledStyleSheet';

export type Placement = 'top' | 'bottom' | 'left' | 'right';
interface Size {
  width: number;
  height: number;
}

/** Where a bubble stands in the window, and in it the arrow that points at the trigger. */
export function getPlacement(placement: Placement, trigger: Size & { x: number; y: number }, bubble: Size, margin = 5) {
  const middle = { x: trigger.x + trigger.width / 2, y: trigger.y + trigger.height / 2 };
  const [edge, gap, halfArrow] = [5, 7, 10].map((size) => adapterSize(size));

  // Beside the trigger the bubble is centred vertically, and neither `margin` nor the window's
  // bounds play a part.
  if (placement === 'left' || placement === 'right') {
    const isRight = placement === 'right';
    return {
      bubble: {
        left: isRight ? trigger.x + trigger.width + edge : trigger.x - bubble.width - halfArrow,
        top: middle.y - bubble.height / 2,
      },
      arrow: { left: isRight ? -edge : bubble.width - edge, top: bubble.height / 2 - halfArrow },
    };
  }

  const isTop = placement === 'top';
  const centred = middle.x - bubble.width / 2;
  const rightmost = getWindowWidth() - bubble.width;
  const kept = adapterSize(margin);
  // The margin applies only once the centred bubble would cross an edge; one that starts at 2
  // stays there.
  const left = centred < 0 ? kept : centred > rightmost ? rightmost - kept : centred;
  return {
    bubble: { left, top: isTop ? trigger.y - bubble.height - gap : trigger.y + trigger.height + gap },
    arrow: { left: middle.x - left - halfArrow, top: isTop ? bubble.height - edge : -edge },
  };
}
