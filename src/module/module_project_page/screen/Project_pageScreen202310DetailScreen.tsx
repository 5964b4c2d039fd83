/*
 * Lists the cheaper classes of one exam year as rows with a cover, a title and a price. The route
 * parameter index picks the year's list in nationalDayClasses, and pressing a row opens
 * classesDetail with that class's id.
 */
import type { ScreenProps } from '@common/navigation/routes';
import { StyleSheet } from '@common/ui';
import { PriceView } from '@common/view/price/PriceView';
import { CourseRow } from '@feature/course/view/CourseRow';
import { nationalDayClasses } from '../store/nationalDayClasses';
import { CampaignPage } from '../view/CampaignPage';

/** The classes of one year's exam that are cheaper in the week of the National Day. */
export function Project_pageScreen202310DetailScreen(screen: ScreenProps<'Project_pageScreen202310Detail'>) {
  // Only the number 24 selects 24. Another number, undefined or the text '24' gives 25, so the
  // lookup below uses no key but these two.
  const year = globalRouter.getParams(screen).index === 24 ? 24 : 25;
  return (
    <CampaignPage title="国庆活动" color={globalColors.backgroundColor}>
      {nationalDayClasses[year].map(({ id, price, title, cover }) => (
        <CourseRow
          key={id}
          cover={cover}
          title={title}
          style={styles.card}
          coverStyle={styles.cover}
          rightContainerStyle={styles.right}
          onPress={() => routeTo('classesDetail', { id })}
        >
          <PriceView price={price} />
        </CourseRow>
      ))}
    </CampaignPage>
  );
}

const styles = StyleSheet.create({
  card: { width: 355, marginTop: 10, paddingHorizontal: 16, borderRadius: 8 },
  cover: { width: 125, height: 83 },
  right: { height: 115, marginLeft: 17 },
});
