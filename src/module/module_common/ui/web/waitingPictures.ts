/** Browsers put a frame and a torn sheet where a picture is missing. */
export const BLANK = "data:image/svg+xml,%3Csvg xmlns='http://www.w3.org/2000/svg'/%3E";

/** What will be shown where a picture waits. */
const addresses = new WeakMap<HTMLImageElement, string>();

const COVERED = '[data-covered]';

/** On its way to a page that is covered, a picture leaves the line to the page in front. It comes when somebody is back. */
export function tendPicture(picture: HTMLImageElement) {
  const address = addresses.get(picture);
  // The hidden one is that which public/index.html asks for: it is for the first page.
  if (!(picture.hidden ? document.querySelector(COVERED) : picture.closest(COVERED))) {
    if (address) picture.src = address;
    addresses.delete(picture);
  } else if (!address && !picture.complete) {
    addresses.set(picture, picture.src);
    picture.src = BLANK;
  }
}

function isInSight(picture: HTMLImageElement) {
  const { top, bottom, left, right } = picture.getBoundingClientRect();
  return bottom > 0 && top < window.innerHeight && right > 0 && left < window.innerWidth;
}

/** After another page has come to the front. What is in sight is asked for first. */
export function tendPictures() {
  const pictures = Array.from(document.images);
  pictures.filter(isInSight).forEach(tendPicture);
  pictures.forEach(tendPicture);
}
