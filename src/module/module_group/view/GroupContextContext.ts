import { createContext } from 'react';
import { SpellGroupInfoBean } from '../bean/SpellGroupInfoBean';

interface GroupContext {
  spellGroupData: SpellGroupInfoBean;
  isShowGroup: boolean;
  /** The course or class that is sold; absent on a page of goods, whose offer names them. */
  product?: { id: number; type: number };
}

/** What a product's page tells the group-buy pieces on it. */
export const GroupContextContext = createContext<GroupContext>({
  spellGroupData: new SpellGroupInfoBean(),
  isShowGroup: false,
});
