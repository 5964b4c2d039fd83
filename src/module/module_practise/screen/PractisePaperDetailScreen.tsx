/*
 * Shows one package with its papers and, in the footer, the way to get it. The id from the route
 * is fetched, readPackage turns the reply into a bean, and the whole page draws from that one
 * piece of state. Whether papers can be opened is decided for the package and not for a single
 * paper, by detail.isOpen(). An open paper leads to its introduction, with the ids of package and
 * paper.
 */
import type { ScreenProps } from '@common/navigation/routes';
import { Picture, StyleSheet, Text, Touchable } from '@common/ui';
import { HeaderView } from '@common/view/header/HeaderView';
import { LoadDataContainerView } from '@common/view/load/LoadDataContainerView';
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { PractiseApi } from '../api/PractiseApi';
import { PractisePaperDetailBean, readPackage, showTypeEnum as Show } from '../bean/paperRecords';
import { PaperDetailRefreshKey } from '../store/buyPaper';
import { PractisePaperDetailFooter } from '../view/paper/PractisePaperDetailFooter';

/**
 * Draws the mark beside the package's name. The types split three ways here: got already, free for
 * members, and closed; the remaining types get no mark.
 */
function Badge({ type }: { type: Show }) {
  // Two types share one picture, since either way the student has the package. The label is there
  // because the picture's words can't be read aloud.
  if (type === Show.Deblocking || type === Show.VipFree) {
    return <Picture source={globalImages.module_practise_deblocking} accessibilityLabel="已获取" />;
  }
  if (type === Show.VipPirce) return <Picture source={globalImages.module_practise_vip_free} />;
  // OnlyLook has words of its own in place of a picture. The null keeps the header row to the name
  // alone.
  return type === Show.OnlyLook ? <Text style={styles.closed}>暂不开放</Text> : null;
}

/** What a paper's row says. */
function stateOf(detail: PractisePaperDetailBean) {
  // Openness is asked before the type, so an open package says 立即练习 even when its type would give
  // other words below.
  if (detail.isOpen()) return '立即练习';
  // OnlyLook and DisAbled must be told apart before the last answer, as 尚未解锁 would suggest that
  // the papers can be unlocked.
  if (detail.show.type === Show.OnlyLook) return '暂不开放';
  // An empty text for DisAbled keeps the row's layout while promising nothing.
  return detail.show.type === Show.DisAbled ? '' : '尚未解锁';
}

/** A package of papers, and the way to get it. */
export function PractisePaperDetailScreen(screen: ScreenProps<'practisePaperDetail'>) {
  const { id = 0 } = globalRouter.getParams(screen);
  // An empty bean stands in until the reply comes, so the page can read its fields without null
  // checks.
  const [detail, setDetail] = useState(new PractisePaperDetailBean());
  // Worked out once per render and shared by the rows: it enables the tap, colours the state text
  // and shows the arrow, which therefore can't disagree.
  const isOpen = detail.isOpen();
  // PaperDetailRefreshKey comes from the buying store and ties this container to it, so the key
  // must stay the same on both sides. Taps on a row depend on isOpen, while the row itself is
  // drawn either way, which lets the student see what the package holds. The package_id sent on is
  // the route's id, and exam_id is the paper's own. The footer stands outside the scroll view and
  // stays in place while the papers scroll.
  return wrapWithBottomSafe(
    <View style={globalStyles.flex}>
      <HeaderView title={'practisePaper'.itn()} />
      <LoadDataContainerView
        refreshKeys={PaperDetailRefreshKey}
        onFetch={() => PractiseApi.getPaperListDetail(id)}
        onLoadSuccess={(reply) => setDetail(readPackage(reply))}
      >
        <ScrollView style={styles.page} contentContainerStyle={styles.content}>
          <View style={styles.head}>
            <Text accessibilityRole="header" style={styles.name}>
              {detail.name}
            </Text>
            <Badge type={detail.show.type} />
          </View>
          <Text style={styles.description}>{detail.description}</Text>
          {detail.exam.map((paper) => (
            <Touchable
              key={paper.id}
              clickEnable={isOpen}
              style={styles.paper}
              onPress={() => globalRouter.push('practisePaperInfo', { package_id: id, exam_id: paper.id })}
            >
              <View style={globalStyles.flex}>
                <Text style={[styles.paperName, detail.show.type === Show.OnlyLook && globalStyles.color9]}>
                  {paper.name}
                </Text>
                <Text style={styles.text}>{`${paper.practiceNum}人已练习`}</Text>
              </View>
              <Text style={[styles.text, isOpen && { color: globalColors.mainColor }]}>{stateOf(detail)}</Text>
              {isOpen && (
                <Picture source={globalImages.module_practise_ic_paper_item_arrow_right} style={styles.arrow} />
              )}
            </Touchable>
          ))}
        </ScrollView>
        <PractisePaperDetailFooter data={detail} />
      </LoadDataContainerView>
    </View>,
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: 'white' },
  content: { padding: 15 },
  head: { flexDirection: 'row', alignItems: 'center', columnGap: 8 },
  name: { flexShrink: 1, fontSize: 18, fontWeight: 'bold', color: globalColors.titleColor },
  closed: {
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderRadius: 10,
    fontSize: 11,
    color: globalColors.supportColor,
    backgroundColor: globalColors.backgroundColor,
    overflow: 'hidden',
  },
  description: { marginVertical: 12, fontSize: 13, lineHeight: 21, color: globalColors.contentColor },
  paper: {
    marginTop: 10,
    padding: 15,
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: 8,
    backgroundColor: globalColors.backgroundColor,
  },
  paperName: { marginBottom: 8, fontSize: 15, color: globalColors.titleColor },
  text: { fontSize: 12, color: globalColors.supportColor },
  arrow: { width: 6, height: 10, marginLeft: 6 },
});
