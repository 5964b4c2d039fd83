import { NativeAction } from '@common/host/NativeAction';

/** A picture of the demo school, by its name there: 'courses/math'. */
export const samplePicture = (name: string) => ({ uri: `${NativeAction.getBaseUrl()}pictures/${name}.svg` });
