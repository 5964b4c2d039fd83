import { StyleSheet } from '@common/ui';
import { View } from 'react-native';
import { AbsContent } from './AbsContent';
import { type SingleTab, textOf } from './FilterTab';
import { SingleSelectList } from './SingleSelectList';

export class SingleListContent extends AbsContent<SingleTab> {
  selectInfo() {
    return this.menuData.data?.[this.menuData.selectIndex ?? -1];
  }

  isSelect() {
    return this.selectInfo() !== undefined;
  }

  selectText() {
    return textOf(this.selectInfo());
  }

  queryParams() {
    return this.createQueryParams(this.selectInfo()?.id);
  }

  createView() {
    const { data = [], selectIndex } = this.menuData;
    return (
      <View style={styles.box}>
        <SingleSelectList data={data.map(textOf)} selectIndex={selectIndex} onItemClick={(i) => this.choose(i)} />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  box: {
    flexShrink: 1,
    paddingTop: 6,
    paddingHorizontal: 18,
    paddingBottom: 22,
    borderBottomLeftRadius: 10,
    borderBottomRightRadius: 10,
    backgroundColor: 'white',
  },
});
