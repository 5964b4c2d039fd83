/*
 * Draws one message as a card under its time. The partial record becomes a `MessageBean` first,
 * and that one object then decides whether the text can be pressed, where it leads and what the
 * link row opens. The navigation itself is left to the store's functions.
 */
import { mapRecord } from '@common/helper/load/mapRecord';
import { formatTimeByType } from '@common/helper/value/date';
import { Picture, StyleSheet, Text, Touchable } from '@common/ui';
import { View } from 'react-native';
import { MessageBean } from '../bean/messageRecords';
import { hasPage, openMessage, openMessageLink } from '../store/openMessage';

/**
 * The text and the link are two separate touch areas. `hasPage` switches the first on or off,
 * which keeps `openMessage` from getting a template that is only to be read; the link depends on
 * its title alone and works on either kind of message.
 */
export function MessageDetailItem({ data }: { data: Partial<MessageBean> }) {
  const message = mapRecord(MessageBean, data);
  return (
    <View style={styles.message}>
      <Text style={styles.time}>{formatTimeByType(message.created_at)}</Text>
      <View style={styles.card}>
        <Touchable clickEnable={hasPage(message)} onPress={() => openMessage(message)}>
          <Text style={styles.text}>{message.content}</Text>
        </Touchable>
        {message.message_link_title !== '' && (
          <Touchable hitSlop={8} style={styles.link} onPress={() => openMessageLink(message)}>
            <Picture source={globalImages.module_message_ic_link} style={styles.icon} />
            <Text style={styles.linkText}>{message.message_link_title}</Text>
          </Touchable>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  message: { marginTop: 15, marginHorizontal: 15 },
  time: { marginBottom: 10, fontSize: 12, textAlign: 'center', color: globalColors.supportColor },
  card: { padding: 15, borderRadius: 8, backgroundColor: 'white' },
  text: { fontSize: 14, lineHeight: 22, color: globalColors.titleColor },
  link: { marginTop: 12, flexDirection: 'row', alignItems: 'center' },
  icon: { width: 14, height: 14, marginRight: 5 },
  linkText: { fontSize: 14, color: globalColors.mainColor },
});
