/** For what is drawn where nobody sees it: screen readers pass over it, and so do a browser's keys. */
export const outOfSight = (isHidden: boolean) => ({ 'aria-hidden': isHidden, inert: isHidden });
