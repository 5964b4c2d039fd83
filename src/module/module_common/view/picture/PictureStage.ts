import { isBrowser } from '@common/style/device';
import { glide } from '@common/ui/motion';
import { observable } from 'mobx';
import { Animated, Easing } from 'react-native';
import { hold, type Place, type Point, type Size, zoom } from './zoom';

const TAP_RADIUS = 8;
const DOUBLE_TAP = 250;
const DOUBLE_TAP_ZOOM = 2.5;
/** Points from one move to the next. */
const FLICK = 6;
/** A wheel that stood still for so many milliseconds is turned anew. */
const WHEEL_PAUSE = 200;

const between = (least: number, value: number, most: number) => Math.max(least, Math.min(value, most));

/** Where one or two fingers are, and how far apart. */
function gripOf(fingers: Point[]) {
  const [a, b = a] = fingers;
  return { count: fingers.length, x: (a.x + b.x) / 2, y: (a.y + b.y) / 2, spread: Math.hypot(a.x - b.x, a.y - b.y) };
}

/** Pictures side by side, each as wide as the screen, while fingers, wheel and keys move them. */
export class PictureStage {
  /** The picture in front. */
  @observable accessor index: number;
  /** The same, with a fraction while the row moves. */
  readonly position: Animated.Value;
  /** The one that comes to the front: a second press counts before the first picture is there. */
  private goal: number;
  /** How the picture in front lies. */
  readonly scale = new Animated.Value(1);
  readonly shift = new Animated.ValueXY();

  private place: Place = { scale: 1, x: 0, y: 0 };
  private screen: Size = { width: 1, height: 1 };
  private readonly sizes: Size[] = [];
  private grip = gripOf([{ x: 0, y: 0 }]);
  private travelled = 0;
  private speed = 0;
  /** How far the row is drawn aside. */
  private drag = 0;
  private tap?: ReturnType<typeof setTimeout>;
  private wheeled = 0;

  constructor(
    private readonly count: number,
    index: number,
    private readonly onTap: () => void,
  ) {
    this.index = between(0, index, count - 1);
    this.goal = this.index;
    this.position = new Animated.Value(this.index);
  }

  dispose() {
    clearTimeout(this.tap);
  }

  /** Tells the size in which a picture opens on this screen. */
  setSize(index: number, size: Size, screen: Size) {
    this.sizes[index] = size;
    this.screen = screen;
    if (index === this.index) this.open();
  }

  grab(fingers: Point[]) {
    this.position.stopAnimation((position) => {
      this.drag = (this.index - position) * this.screen.width;
    });
    this.grip = gripOf(fingers);
    this.travelled = 0;
  }

  move(fingers: Point[]) {
    const { count, x, y, spread } = this.grip;
    this.grip = gripOf(fingers);
    // Another finger came or went.
    if (count !== this.grip.count) return;
    this.speed = this.grip.x - x;
    this.travelled += Math.abs(this.speed) + Math.abs(this.grip.y - y) + Math.abs(this.grip.spread - spread);
    if (spread) this.zoom(this.grip.spread / spread, this.grip);
    this.pan(this.speed, this.grip.y - y);
  }

  release() {
    if (this.travelled > TAP_RADIUS || this.drag) {
      const isFar = Math.abs(this.drag) > this.screen.width / 4 || Math.abs(this.speed) > FLICK;
      return this.turn(isFar ? -Math.sign(this.drag) : 0);
    }
    if (!this.tap) {
      this.tap = setTimeout(this.onTap, DOUBLE_TAP);
      return;
    }
    clearTimeout(this.tap);
    this.tap = undefined;
    this.zoom(this.place.scale > 1 ? 0 : DOUBLE_TAP_ZOOM, this.grip);
  }

  /** Upwards it zooms in, sideways it turns to the next picture. */
  wheel({ deltaX, deltaY, pageX: x, pageY: y }: Pick<WheelEvent, 'deltaX' | 'deltaY' | 'pageX' | 'pageY'>) {
    if (Math.abs(deltaX) < Math.abs(deltaY)) return this.zoom(Math.exp(-deltaY / 300), { x, y });
    const now = Date.now();
    if (now - this.wheeled > WHEEL_PAUSE) this.turn(Math.sign(deltaX));
    this.wheeled = now;
  }

  turn(by: number) {
    const next = between(0, this.goal + by, this.count - 1);
    this.goal = next;
    this.drag = 0;
    const motion = { toValue: next, duration: 250, easing: Easing.out(Easing.cubic), useNativeDriver: false } as const;
    glide(this.position, motion).start(() => {
      if (next === this.index) return;
      this.index = next;
      this.open();
    });
  }

  /** `point`: what stays where it is; else the middle. */
  zoom(factor: number, point?: Point) {
    const { width, height } = this.screen;
    // Fingers and wheel count from the window's edge, and on a desk the app begins further in.
    const left = isBrowser ? document.documentElement.getBoundingClientRect().left : 0;
    const middle = { x: left + width / 2, y: height / 2 };
    const { x, y } = point ?? middle;
    this.put(zoom(this.place, factor, { x: x - middle.x, y: y - middle.y }));
  }

  /** What the picture cannot move, the row does. */
  private pan(dx: number, dy: number) {
    const x = this.place.x + this.drag + dx;
    this.put({ ...this.place, x, y: this.place.y + dy });
    this.drag = x - this.place.x;
    this.position.setValue(between(-0.2, this.index - this.drag / this.screen.width, this.count - 0.8));
  }

  /** A long picture is read from its top. */
  private open() {
    this.put({ scale: 1, x: 0, y: Number.POSITIVE_INFINITY });
  }

  private put(place: Place) {
    this.place = hold(place, this.sizes[this.index] ?? this.screen, this.screen);
    this.scale.setValue(this.place.scale);
    this.shift.setValue(this.place);
  }
}
