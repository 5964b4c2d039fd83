import { observable } from 'mobx';

/** What the payment of a course sends: a picture to scan, and the words above it. */
export interface PaidPoster {
  code_img?: string;
  headerTitle?: string;
}

const waiting = observable.box<PaidPoster | undefined>(undefined, { deep: false });

/** A course that was just paid for, until my courses have taken notice. */
export const paidCourse = {
  keep: (poster?: PaidPoster | '') => waiting.set(poster || {}),

  /** The poster to show, once: the picture of this course, or the school's own where it has a mini program. */
  take(): Required<PaidPoster> | undefined {
    const paid = waiting.get();
    if (!paid) return undefined;
    waiting.set(undefined);
    const { configStore } = globalStore;
    const code_img = paid.code_img || (configStore.oauthConfig.isMpSwitch() ? configStore.get_mp_poster() : '');
    return code_img ? { code_img, headerTitle: paid.headerTitle ?? '' } : undefined;
  },

  get isWaiting() {
    return waiting.get() !== undefined;
  },
};
