import type { RefreshKey } from '../../enum/communityEnums';
import type { PostStore } from '../../store/PostStore';

/** What the parts of a post's card are given. */
export interface CardProps {
  store: PostStore;
  /** Where the card is. */
  refreshKey: RefreshKey;
}
