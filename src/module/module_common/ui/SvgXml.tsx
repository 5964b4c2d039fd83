import { useCode } from '@common/helper/load/useCode';
import type { XmlProps } from 'react-native-svg';

/** Few pages draw, so the code for it comes on demand. */
const library = { load: () => import('react-native-svg') };

/**
 * A drawing from its markup; until it can be drawn, its place stays empty. The only way to the library: a second
 * import, from any feature, would move all of it into the app's first load.
 */
export function SvgXml(props: XmlProps) {
  const { code } = useCode(library);
  return code ? <code.SvgXml {...props} /> : null;
}
