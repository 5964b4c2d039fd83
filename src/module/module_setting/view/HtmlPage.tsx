/*
 * Shows a loaded text under a title. The container runs `load` and hands the result back: a text
 * goes into state and is drawn by `RichText`, while an empty or undefined one switches the
 * container to its empty state.
 */
import { RichText, StyleSheet } from '@common/ui';
import { HeaderView } from '@common/view/header/HeaderView';
import { LoadDataContainerView } from '@common/view/load/LoadDataContainerView';
import { LoadState } from '@common/view/state/LoadState';
import { useState } from 'react';
import { ScrollView } from 'react-native';

interface HtmlPageProps {
  title: string;
  /** Gives the page's text. */
  load(): Promise<string | undefined>;
}

/** A page with a text of the school. */
export function HtmlPage({ title, load }: HtmlPageProps) {
  // Stays empty until a load has brought a text; an empty reply does not touch it.
  const [html, setHtml] = useState('');
  return wrapWithBottomSafe(
    <>
      <HeaderView title={title} />
      <LoadDataContainerView
        style={styles.page}
        onFetch={load}
        onLoadSuccess={(text, setLoadState) => (text ? setHtml(text) : setLoadState(LoadState.Empty))}
      >
        <ScrollView contentContainerStyle={styles.text}>
          <RichText nodes={html} />
        </ScrollView>
      </LoadDataContainerView>
    </>,
  );
}

const styles = StyleSheet.create({ page: { backgroundColor: 'white' }, text: { padding: 15 } });
