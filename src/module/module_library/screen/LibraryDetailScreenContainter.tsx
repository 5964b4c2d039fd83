/*
 * Loads the details and the download address of one document together, and shows its name, author,
 * date, views and description above an embedded view of the file. `load` fetches, `show` puts both
 * results into one state, and the page draws from that state. In a browser `show` also leaves for
 * the file itself if its address is a web address.
 */
import { isWebAddress } from '@common/helper/link/openLink';
import { mapRecord } from '@common/helper/load/mapRecord';
import { formatTime } from '@common/helper/value/date';
import type { ScreenProps } from '@common/navigation/routes';
import { orGone } from '@common/network/failures';
import { isWeb } from '@common/style/device';
import { CommonWebComponent, StyleSheet, Text } from '@common/ui';
import { MoreText } from '@common/view/detail/MoreText';
import { HeaderView } from '@common/view/header/HeaderView';
import { LoadDataContainerView } from '@common/view/load/LoadDataContainerView';
import { ShareButton } from '@common/view/share/ShareButton';
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { LibraryApi } from '../api/LibraryApi';
import { DocumentBean } from '../bean/DocumentBean';

const LIBRARY = 2;

/** A file with what the school says of it. Browsers go on to the file itself. */
export function LibraryDetailScreenContainter(screen: ScreenProps<'libraryDetail'>) {
  const { id = 0 } = globalRouter.getParams(screen);
  // An empty document and an empty address stand here until the load succeeds, so the markup below
  // needs no checks for null.
  const [{ document, url }, setData] = useState({ document: new DocumentBean(), url: '' });
  // One failed request fails the whole load, so the page never shows the details without having
  // asked for the file. Only the details have a text of their own for a document that is gone.
  const load = () =>
    Promise.all([orGone(LibraryApi.getLibraryDetail(id), '文档不存在'), LibraryApi.getLibraryFileDownload(id)]);
  const show = ([detail, file]: Awaited<ReturnType<typeof load>>) => {
    // A reply without an address becomes an empty text, which leaves out the embedded view below.
    const address = file?.download_url ?? '';
    // This does not change `url` in the running function: the check below still sees the value
    // from the draw that made this `show`, which is empty on the first success.
    setData({ document: mapRecord(DocumentBean, detail), url: address });
    // In place of this page: the way back would only lead forward again. Once, as some files are saved and leave it open.
    if (!url && isWeb() && isWebAddress(address)) window.location.replace(address);
  };
  return wrapWithSafe(
    <>
      <HeaderView title={'library_detail'.itn()} rightView={<ShareButton id={id} type={LIBRARY} />} />
      <LoadDataContainerView loadsOnce onFetch={load} onLoadSuccess={show}>
        <ScrollView contentContainerStyle={styles.page}>
          <View style={styles.head}>
            <Text accessibilityRole="header" style={styles.name}>
              {document.name}
            </Text>
            <Text style={styles.text}>{`作者：${document.author}`}</Text>
            <Text style={styles.text}>
              {`${formatTime(document.created_at, 'yyyy/MM/dd hh:mm')} | ${'browser_fmt'.itn({ number: document.views })}`}
            </Text>
            {document.instruction !== '' && <MoreText text={document.instruction} />}
          </View>
          {url !== '' && !isWeb() && <CommonWebComponent uri={url} style={styles.file} />}
        </ScrollView>
      </LoadDataContainerView>
    </>,
  );
}

/**
 * `page` lets the content grow to the full height of the scroll view even when there is little of
 * it.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  // A long description leaves it room to be read.
  file: { minHeight: 400 },
  head: { padding: 15, backgroundColor: 'white' },
  name: { fontSize: 19, lineHeight: 27, fontWeight: 'bold', color: globalColors.titleColor },
  text: { marginTop: 8, fontSize: 12, color: globalColors.supportColor },
});
