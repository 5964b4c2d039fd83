import { presentGround } from '@common/ground/ground';

/** Begins the name of what belongs to the present user at the present school, and is nobody else's business. */
export function owner() {
  const { school, user } = presentGround();
  return `${school}/${user}/`;
}
