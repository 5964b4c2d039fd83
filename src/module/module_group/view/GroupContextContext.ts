import { createContext } from 'react';
import { SpellGroupInfoBean } from '../bean/SpellGroupInfoBean';

/** What a product's page tells the group-buy pieces on it. */
export const GroupContextContext = createContext({ spellGroupData: new SpellGroupInfoBean(), isShowGroup: false });
