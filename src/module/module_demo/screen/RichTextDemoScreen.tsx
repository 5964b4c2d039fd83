import { RichText, StyleSheet, Text } from '@common/ui';
import { HeaderView } from '@common/view/header/HeaderView';
import { ScrollView, View } from 'react-native';
import { fragments } from '../store/fragments';

export const RichTextDemoScreen = () =>
  wrapWithBottomSafe(
    <>
      <HeaderView title="图文" />
      <ScrollView contentContainerStyle={styles.page}>
        {Object.entries(fragments()).map(([name, html]) => (
          <View key={name} style={styles.text}>
            <Text style={globalStyles.supportText}>{name}</Text>
            <RichText nodes={html} imgIsNeedPreview={html.includes('<img')} imgIsNotFloat />
          </View>
        ))}
      </ScrollView>
    </>,
  );

const styles = StyleSheet.create({
  page: { gap: 10, padding: 15 },
  text: { padding: 15, borderRadius: 8, backgroundColor: 'white' },
});
