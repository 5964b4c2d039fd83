/**
 * Stands in for the library `color` in browsers, a fortieth of the first load, of which their navigation asks only this:
 * whether a page is transparent, which none is, and the colour of shadows, which are black.
 */
export default () => ({ alpha: (opacity?: number) => (opacity === undefined ? 1 : `rgba(0, 0, 0, ${opacity})`) });
