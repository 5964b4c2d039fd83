export class CommonConstants {
  /** The screen width in points that all sizes are designed for. */
  static readonly DESIGN_WIDTH = 375;
}

/** After the address of a stored video it gives a still of it. */
export const POSTER_IMAGE_SUFFIX = '?x-oss-process=video/snapshot,t_1000,f_jpg,m_fast,ar_auto';
