export interface Point {
  x: number;
  y: number;
}

export interface Size {
  width: number;
  height: number;
}

/** How a picture lies: its scale, and how far its middle is from that of the screen. */
export interface Place extends Point {
  scale: number;
}

const MAX_SCALE = 5;

/** The size in which a picture opens: whole, but a very long one as wide as the screen, so that it can be read. */
export function fitInto(picture: Size, screen: Size): Size {
  const [wide, high] = [screen.width / picture.width, screen.height / picture.height];
  const scale = high < wide / 2 ? wide : Math.min(wide, high);
  return { width: picture.width * scale, height: picture.height * scale };
}

/** Moves a picture back to where it covers as much of the screen as it can. */
export function hold({ scale, x, y }: Place, size: Size, screen: Size): Place {
  const within = (distance: number, side: number, space: number) => {
    const room = Math.max(0, (side * scale - space) / 2);
    return Math.max(-room, Math.min(distance, room));
  };
  return { scale, x: within(x, size.width, screen.width), y: within(y, size.height, screen.height) };
}

/** Zooms around a point, told from the screen's middle: what lies there stays there. */
export function zoom({ scale, x, y }: Place, factor: number, point: Point): Place {
  const next = Math.max(1, Math.min(scale * factor, MAX_SCALE));
  const change = next / scale;
  return { scale: next, x: point.x + (x - point.x) * change, y: point.y + (y - point.y) * change };
}
