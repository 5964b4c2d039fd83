import { FilterMenu } from '@common/view/filter/FilterMenu';
import { menuOf } from '@common/view/filter/menus';
import { observableRef } from 'mobx';
import { CommunityApi, type PostQuery } from '../api/CommunityApi';
import type { POSTSORT } from '../enum/communityEnums';

/** What was chosen on the bar above the posts: one of these. */
export interface PlateChoice {
  /** Empty for all plates. */
  plate_id?: PostQuery['plate_id'];
  tab?: string;
  scoped?: POSTSORT;
}

/** The posts of a page: which ones, in what order, and the plates to choose from. */
export class BoardStore {
  /** Nothing until the school has answered, empty where the plates are unknown. */
  @observableRef accessor menu: FilterMenu | undefined;
  /** What the list of posts follows. */
  @observableRef accessor params: PostQuery;

  constructor(query: PostQuery) {
    this.params = { tab: 'hot', ...query };
  }

  /** Asks for the plates unless they are known: a choice among them stays. */
  async getMenu(groupId?: number | 'community') {
    if (this.menu?.tabs.length) return;
    try {
      const plates = await CommunityApi.getCommunityPlate(groupId);
      const options = plates.map(({ id, name }) => ({ id, title: name }));
      this.menu = new FilterMenu([{ ...menuOf('选择版块', 'classify_id', options), selectIndex: 0 }]);
    } catch (failure) {
      this.menu = new FilterMenu();
      throw failure;
    }
  }

  onSelect(choice: PlateChoice) {
    this.params = { ...this.params, ...choice };
  }
}
