import { CommonApi } from '@common/api/CommonApi';
import { ModuleTypeEnum } from '@common/enum/CommonEnums';
import { warn } from '@common/helper/failure/warn';
import { Latest } from '@common/helper/load/Latest';
import { listOf } from '@common/helper/load/listOf';
import { mapRecord } from '@common/helper/load/mapRecord';
import { FilterMenu } from '@common/view/filter/FilterMenu';
import type { SingleTab } from '@common/view/filter/FilterTab';
import { observableRef } from 'mobx';
import { PractiseApi } from '../api/PractiseApi';
import { type PractiseBottomBean, PractiseTopBean } from '../bean/practiseRecords';

interface UserAttrBean {
  /** The chosen values with commas between them; "0" for none. */
  attr_val_id?: string;
  /** One for each attribute, in their order. */
  attr?: { value: number | string }[];
}

/** What the student practises for, how it goes, and the chapters. */
export class PractiseStore {
  @observableRef accessor menu = new FilterMenu();
  private attributes: SingleTab[] = [];
  @observableRef accessor params: { attr_val_id?: string } = {};
  /** Nothing until the school has told them. */
  @observableRef accessor topData: PractiseTopBean | undefined;
  @observableRef accessor bottomData: PractiseBottomBean[] | undefined;
  private readonly latest = new Latest();

  async requestData() {
    if (!globalStore.accountStore.isLogin) return;
    const saved = PractiseApi.getUserAttr<UserAttrBean | null>();
    // Asked for at once: a filter that came later would push the page down.
    this.requestMenu(saved).catch(warn('the subjects are missing'));
    const { attr_val_id } = (await saved) ?? {};
    this.params = attr_val_id && attr_val_id !== '0' ? { attr_val_id } : {};
    this.requestInfo();
  }

  private async requestMenu(saved: Promise<UserAttrBean | null>) {
    const [attributes, known] = await Promise.all([CommonApi.getAttrs(ModuleTypeEnum.QUESTION), saved]);
    this.attributes = attributes.map(({ attr, value }, index) => ({
      tabType: 'single',
      title: attr,
      queryKey: 'id',
      data: value.map(({ id, name }) => ({ id, title: name })),
      selectIndex: value.findIndex(({ id }) => id === Number(listOf(known?.attr)[index]?.value)),
    }));
    // What the school has noted counts, also when it was chosen on another device.
    this.menu = new FilterMenu(this.attributes);
  }

  /** `chosen`: the place of each attribute's value, -1 for none. Of many attributes the last ones share a list. */
  choose(chosen: unknown[]) {
    const places = chosen.flat();
    const ids = this.attributes.flatMap(({ data }, index) => data[Number(places[index] ?? -1)]?.id ?? []);
    this.params = ids.length ? { attr_val_id: ids.join(',') } : {};
    PractiseApi.setUserAttr(this.params.attr_val_id ?? 0).catch(warn('the subjects were not saved'));
    this.requestInfo();
  }

  requestInfo() {
    return this.latest.run(
      () => PractiseApi.getData(this.params),
      ({ topData, bottomData }) => {
        this.topData = mapRecord(PractiseTopBean, topData);
        this.bottomData = listOf(bottomData);
      },
    );
  }

  dispose() {
    this.latest.drop();
  }
}
