/*
 * Narrows the shared board to one class. A scoped choice sets `isMine` and leaves `params` as they
 * were, while plate and tab choices go on to the base.
 */
import { observable } from 'mobx';
import { GroupType, POSTSORT } from '../enum/communityEnums';
import { BoardStore, type PlateChoice } from './BoardStore';

/** The posts of a class. */
export class ClassesCommunityStore extends BoardStore {
  /** Only the user's own posts. */
  @observable accessor isMine = false;

  constructor(readonly groupId: number) {
    super({ group_type: GroupType.CLASSES, group_id: groupId });
  }

  onSelect(choice: PlateChoice) {
    if (choice.scoped) this.isMine = choice.scoped === POSTSORT.MINE;
    else super.onSelect(choice);
  }
}
