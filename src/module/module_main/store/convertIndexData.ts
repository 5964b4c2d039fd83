import { ChannelBean, HomeBlock } from '@common/bean/mainBeans';
import { mapRecord, mapRecords } from '@common/helper/load/mapRecord';
import { RouterTypeEnum } from '../enum/RouterTypeEnum';

/** A line of the home page: the head of a block, or one of its records. */
export interface HomeRow {
  dataType: RouterTypeEnum;
  [field: string]: unknown;
}

/** On the home page the school sends courses under these two numbers too. */
export const blockKind = (type: RouterTypeEnum) =>
  type === RouterTypeEnum.STUDY_CALENDAR || type === RouterTypeEnum.INTEGRAL_MALL ? RouterTypeEnum.COURSE_1 : type;

const isRecord = (item: unknown) => item !== null && typeof item === 'object' && !Array.isArray(item);

/** Each block as its head and its records; open classes stand side by side in a single row. */
export const convertIndexData = (blocks: unknown): HomeRow[] =>
  mapRecords(HomeBlock, blocks).flatMap(({ channel_info, list }): HomeRow[] => {
    const channel = mapRecord(ChannelBean, channel_info);
    const head = { ...channel, dataType: RouterTypeEnum.CHANNEL };
    const records = list.filter(isRecord);
    if (channel.type === RouterTypeEnum.OPEN_COURSE && records.length > 0) {
      return [head, { id: channel.id, dataType: channel.type, list: records }];
    }
    return [
      head,
      ...records.map((record, index) => ({
        ...record,
        dataType: channel.type,
        isLastItem: index === records.length - 1,
      })),
    ];
  });
