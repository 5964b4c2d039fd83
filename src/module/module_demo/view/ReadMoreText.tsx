import { StyleSheet, Text } from '@common/ui';
import { useState } from 'react';
import { TextButton } from './TextButton';

/** Two lines of a long text, and the rest on demand. */
export function ReadMoreText({ text }: { text: string }) {
  const [isWhole, setWhole] = useState(false);
  return (
    <>
      <Text numberOfLines={isWhole ? undefined : 2} style={styles.text}>
        {text}
      </Text>
      {!isWhole && <TextButton text="更多" onPress={() => setWhole(true)} />}
    </>
  );
}

const styles = StyleSheet.create({ text: { fontSize: 14 } });
