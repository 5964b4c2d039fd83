/**
 * Stands in for the library `color`, a fortieth of the first load, of which a browser's navigation asks only this: whether
 * a page is transparent, which none is, and the colour of shadows, which are black.
 */
export default () => ({ alpha: (opacity) => (opacity === undefined ? 1 : `rgba(0, 0, 0, ${opacity})`) });
