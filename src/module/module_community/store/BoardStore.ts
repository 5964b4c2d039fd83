import type { SingleTab } from '@common/view/filter/FilterTab';
import { menuOf } from '@common/view/filter/menus';
import { observableRef } from 'mobx';
import { CommunityApi, type PostQuery } from '../api/CommunityApi';
import type { POSTSORT } from '../enum/communityEnums';

/** What was chosen on the bar above the posts: one of these. */
export interface PlateChoice {
  /** The place of the plate in its menu. */
  selectIndex?: number;
  tab?: string;
  scoped?: POSTSORT;
}

/** The posts of a page: which ones, in what order, and the plates to choose from. */
export class BoardStore {
  /** Nothing until the school has answered, empty where the plates are unknown. */
  @observableRef accessor menu: SingleTab[] | undefined;
  /** What the list of posts follows. */
  @observableRef accessor params: PostQuery;

  constructor(query: PostQuery) {
    this.params = { tab: 'hot', ...query };
  }

  /** Asks for the plates unless they are known: a choice among them stays. */
  async getMenu(groupId?: number | 'community') {
    if (this.menu?.length) return;
    try {
      const plates = await CommunityApi.getCommunityPlate(groupId);
      const options = plates.map(({ id, name }) => ({ id, title: name }));
      this.menu = [{ ...menuOf('选择版块', 'classify_id', options), selectIndex: 0 }];
    } catch (failure) {
      this.menu = [];
      throw failure;
    }
  }

  onSelect({ selectIndex, tab = this.params.tab }: PlateChoice) {
    const plate = selectIndex !== undefined && {
      plate_id: Number(this.menu?.[0].data[selectIndex].id) || ('' as const),
    };
    this.params = { ...this.params, ...plate, tab };
  }
}
