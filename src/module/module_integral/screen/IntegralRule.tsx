/*
 * Loads the rules about points as HTML and shows them under a fixed title. The title stands
 * outside the loading container, so it does not wait for the reply.
 */
import { RichText, StyleSheet } from '@common/ui';
import { TextTitleView } from '@common/view/bar/TextTitleView';
import { HeaderView } from '@common/view/header/HeaderView';
import { LoadDataContainerView } from '@common/view/load/LoadDataContainerView';
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { IntegralApi } from '../api/IntegralApi';

/** The school's rules about points. */
export function IntegralRule() {
  // Undefined before the reply, and also after one that is empty or has no `point_rule_info`.
  const [rule, setRule] = useState<string>();
  return wrapWithSafe(
    <>
      <HeaderView title={'integralRule'.itn()} />
      <ScrollView style={styles.page} contentContainerStyle={styles.content}>
        <TextTitleView title="积分规则说明" />
        <LoadDataContainerView onFetch={IntegralApi.getRule} onLoadSuccess={(reply) => setRule(reply?.point_rule_info)}>
          <RichText nodes={rule} htmlBackgroundColor={globalColors.htmlBackgroundColor} />
        </LoadDataContainerView>
      </ScrollView>
    </>,
  );
}

/**
 * The page has the same background as the HTML, so no edge shows around the text.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: globalColors.htmlBackgroundColor },
  content: { flexGrow: 1, padding: 15, rowGap: 20 },
});
