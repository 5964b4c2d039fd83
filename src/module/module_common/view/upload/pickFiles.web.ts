import { Declined, Stopped } from '@common/network/failures';
import type { Picking } from './pickFiles';

/** Opens the browser's choice of files, or the phone's camera. Fails when the user picks nothing, or no picture. */
export async function pickFiles(picking: Picking) {
  const files = await choose(picking);
  if (picking.kind === 'video') return files;
  for (const file of files)
    if (!(await isPicture(file))) throw new Declined(`打不开“${file.name}”，请选择 JPG、PNG、GIF 或 WebP 图片`);
  return files;
}

const choose = ({ kind, camera, several = false }: Picking) =>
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

/** Whoever looks at it later may have another browser. */
async function isPicture(file: File) {
  // So begin the HEIC pictures of iPhones, whatever they are called: Safari shows them, and hardly any other browser.
  const isHeic = (await file.slice(4, 8).text()) === 'ftyp';
  return file.type.startsWith('image/') && !isHeic && isDrawn(URL.createObjectURL(file));
}

const isDrawn = (address: string) =>
  new Promise<boolean>((resolve) => {
    const picture = new Image();
    picture.onload = () => resolve(true);
    picture.onerror = () => resolve(false);
    picture.src = address;
  }).finally(() => URL.revokeObjectURL(address));
