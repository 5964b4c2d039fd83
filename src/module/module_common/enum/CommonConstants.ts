export class CommonConstants {
  /** The screen width in points that all sizes are designed for. */
  static readonly DESIGN_WIDTH = 375;
}
