/*
 * Loads one homework's report by its id and draws header, results and answer card from it, with a
 * button at the foot that opens the answers. The same reply feeds two objects, a
 * `HomeworkReportBean` for the first two views and a `Card` for the third, so both are kept in one
 * state and set together. Nothing of the report is drawn until that state is set.
 */
import { mapRecord } from '@common/helper/load/mapRecord';
import { laterOnPage } from '@common/helper/page/laterOnPage';
import type { ScreenProps } from '@common/navigation/routes';
import { orGone } from '@common/network/failures';
import { FooterButton } from '@common/view/bar/FooterButton';
import { HeaderView } from '@common/view/header/HeaderView';
import { LoadDataContainerView } from '@common/view/load/LoadDataContainerView';
import { Card } from '@feature/practise/bean/Card';
import { HWSTATUS } from '@feature/practise/enum/practise';
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { HomeworkApi } from '../api/HomeworkApi';
import { HomeworkReportBean } from '../bean/homeworkRecords';
import { ReportCard } from '../view/ReportCard';
import { ReportContent } from '../view/ReportContent';
import { ReportHeader } from '../view/ReportHeader';

/** How a homework went. */
export function HomeworkReportScreen(screen: ScreenProps<'homeworkReport'>) {
  // A route without an id still sends the request, with 0 as the id.
  const { id = 0 } = globalRouter.getParams(screen);
  const [data, setData] = useState<{ report: HomeworkReportBean; card: Card }>();
  const show = (reply: unknown) => {
    const report = mapRecord(HomeworkReportBean, reply);
    // The status is checked before anything is stored. A withdrawn homework leaves `data`
    // undefined, so neither the report nor its button appears while the toast is up and the page
    // waits to go back.
    if (report.hw_status !== HWSTATUS.HASWITHDRAWN) return setData({ report, card: new Card(reply) });
    showToast('该作业已被撤回');
    laterOnPage(1000, () => globalRouter.goBack());
  };
  return wrapWithBottomSafe(
    <View style={globalStyles.flex}>
      <HeaderView title={'answerCard'.itn()} />
      <LoadDataContainerView onFetch={() => orGone(HomeworkApi.scantran(id), '作业不存在')} onLoadSuccess={show}>
        {data && (
          <>
            <ScrollView style={globalStyles.flex}>
              <ReportHeader data={data.report} />
              <ReportContent data={data.report} />
              <ReportCard card={data.card} />
            </ScrollView>
            <FooterButton title="查看详情" onSubmit={() => globalRouter.push('answer', { id, is_analysis: 1 })} />
          </>
        )}
      </LoadDataContainerView>
    </View>,
  );
}
