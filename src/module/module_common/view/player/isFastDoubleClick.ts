import { tapGuard } from '@common/helper/send/tapGuard';

/** One guard for everything that starts a lesson, so that a second tap opens no second room. */
export const isFastDoubleClick = tapGuard(2000);
