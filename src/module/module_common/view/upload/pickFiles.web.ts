import { Stopped } from '@common/network/failures';
import type { Picking } from './pickFiles';

/** Opens the browser's choice of files, or the phone's camera. Fails when the user picks nothing. */
export const pickFiles = ({ kind, camera, several = false }: Picking) =>
  new Promise<File[]>((resolve, reject) => {
    // A new one each time: the same file can be picked again.
    const input = document.body.appendChild(document.createElement('input'));
    Object.assign(input, { type: 'file', accept: `${kind}/*`, multiple: several, hidden: true });
    if (camera) input.setAttribute('capture', 'environment');
    input.oncancel = () => {
      input.remove();
      reject(new Stopped('cancelled'));
    };
    input.onchange = () => {
      input.remove();
      resolve([...(input.files ?? [])]);
    };
    input.click();
  });
