import type { View } from 'react-native';

export interface ViewPosition {
  /** The top within the parent. */
  y: number;
  /** The top on the screen. */
  pageY: number;
}

export class ViewScrollHelper {
  /** Where the views stand, once all have answered; a missing one leaves its entry empty. */
  static getY(views: (View | null | undefined)[]) {
    // A list with gaps has no entries to map over there.
    return Promise.all(
      Array.from(
        views,
        (view) =>
          view &&
          new Promise<ViewPosition>((resolve) => {
            view.measure((_x, y, _width, _height, _pageX, pageY) => resolve({ y, pageY }));
          }),
      ),
    );
  }
}
