import { usePageTitle } from '@common/helper/page/usePageTitle';
import { StyleSheet } from '@common/ui';
import { AppDownloadHeader } from '@common/view/advert/AppDownloadHeader';
import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';

interface CampaignPageProps {
  title?: string;
  /** Of the ground that shows between the pictures. */
  color?: string;
  /** Stays at the top in place of the invitation to get the app. */
  header?: ReactNode;
  children: ReactNode;
}

/** The frame of a campaign: one column of pictures to scroll through, as wide as a phone also where there is more room. */
export function CampaignPage({ title, color = 'white', header = <AppDownloadHeader />, children }: CampaignPageProps) {
  usePageTitle(title);
  const ground = { backgroundColor: color };
  return wrapWithBottomSafe(
    <>
      {header}
      <ScrollView style={ground}>
        <View style={styles.column}>{children}</View>
      </ScrollView>
    </>,
    { isBottomSafe: true, style: ground },
  );
}

const styles = StyleSheet.create({ column: { width: 375, alignSelf: 'center', alignItems: 'center' } });
