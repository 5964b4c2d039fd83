import type { ChannelBean } from '@common/bean/mainBeans';
import { RouterTypeEnum, ShowMoreUrlEnum } from '../enum/RouterTypeEnum';
import { blockKind } from './convertIndexData';
import { RouterMappingHelper } from './RouterMappingHelper';

/** Opens the list that a block of the home page shows a part of: the block's own records, or all of their kind. */
export function openMore({ id, name, type, show_more_url }: ChannelBean) {
  const kind = blockKind(type);
  const route = RouterMappingHelper.getRouterByType(kind);
  if (!route) return;
  const params = {
    title: name,
    ...((show_more_url === ShowMoreUrlEnum.RECOMMEND || kind !== type) && { recommend: id }),
    ...(type === RouterTypeEnum.OPEN_COURSE && { is_public: 1, course_type: 4 }),
  };
  globalRouter.open(route, params);
}
