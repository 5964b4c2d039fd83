import type { ComponentType } from 'react';
import { RouterTypeEnum } from '../enum/RouterTypeEnum';
import { ChannelView } from './ChannelView';

const keys: [RouterTypeEnum, string][] = [
  [RouterTypeEnum.COURSE_1, 'course_item_view'],
  [RouterTypeEnum.COURSE_2, 'course_item_view'],
  [RouterTypeEnum.TEACHER_3, 'teacher_item'],
  [RouterTypeEnum.TEACHER_4, 'teacher_item'],
  [RouterTypeEnum.OPEN_COURSE, 'open_class_list_view'],
  [RouterTypeEnum.NEWS, 'news_item'],
  [RouterTypeEnum.GOODS, 'goods_item'],
  [RouterTypeEnum.COURSE_PERIOD_PACKAGE, 'course_period_package_view'],
  [RouterTypeEnum.COURSE_PACKAGE, 'course_package_view'],
  [RouterTypeEnum.CLASSES, 'classes_item'],
];

/** The view of each kind of row. This file loads with the first page, when every feature has registered its views. */
export const ItemTypeMap = new Map<RouterTypeEnum, ComponentType<any>>([
  [RouterTypeEnum.CHANNEL, ChannelView],
  ...keys.map(([type, key]) => [type, globalComponentManager.get(key)] as const),
]);
