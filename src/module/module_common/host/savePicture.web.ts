import { NoAnswer } from '@common/network/failures';
import { inTime } from '@common/network/inTime';

async function load(address: string) {
  const reply = await fetch(address);
  if (!reply.ok) throw new NoAnswer(`download answered ${reply.status}`);
  return reply.blob();
}

/** Downloads a picture, or any other file, under its own name. */
export async function savePicture(address: string) {
  const picture = await inTime(load(address), 30_000);
  const link = document.createElement('a');
  link.href = URL.createObjectURL(picture);
  link.download = address.startsWith('http')
    ? decodeURIComponent(new URL(address).pathname.split('/').pop() ?? '')
    : 'picture.png';
  link.click();
  // The browser reads the address after the click.
  setTimeout(() => URL.revokeObjectURL(link.href), 60_000);
}
