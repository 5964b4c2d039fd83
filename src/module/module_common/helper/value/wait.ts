/*
 * Pauses by a timer, so even 0 milliseconds let the running code finish first.
 */
import { keepTone } from '@common/network/quietly';

export const wait = (milliseconds = 0) => keepTone(new Promise<void>((resolve) => setTimeout(resolve, milliseconds)));
