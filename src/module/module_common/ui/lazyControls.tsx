import { type ComponentProps, type ComponentType, lazy, type ReactNode, Suspense } from 'react';

type Kit = typeof import('./kitControls');

/** Few pages need these controls, so their code stays out of the app's first load. Without a network it asks again. */
async function loadKit(): Promise<Kit> {
  try {
    return await import('./kitControls');
  } catch {
    await new Promise((resolve) => setTimeout(resolve, 2000));
    return loadKit();
  }
}

/** What the control encloses, say the label of a checkbox, is there from the start. */
function lazyControl<Name extends 'Checkbox' | 'Grid'>(name: Name) {
  const Control = lazy(async () => ({ default: (await loadKit())[name] as ComponentType<any> }));
  return (props: ComponentProps<Kit[Name]>) => (
    <Suspense fallback={(props as { children?: ReactNode }).children}>
      <Control {...props} />
    </Suspense>
  );
}

export const Checkbox = lazyControl('Checkbox');
export const Grid = lazyControl('Grid');

type Images = Kit['ImagePicker'];

export const ImagePicker = {
  launchCameraAsync: async (...options: Parameters<Images['launchCameraAsync']>) =>
    (await loadKit()).ImagePicker.launchCameraAsync(...options),
  launchImageLibraryAsync: async (...options: Parameters<Images['launchImageLibraryAsync']>) =>
    (await loadKit()).ImagePicker.launchImageLibraryAsync(...options),
};
