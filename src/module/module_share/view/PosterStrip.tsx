/*
 * Draws the dark band across the foot of a poster, with texts on the left and a code picture on
 * the right. Both exported strips fill the same frame and take their sizes from the poster's
 * height, so a poster 600 high gets a band at least 120 high. For a link the code then measures
 * 100; for a clock-in challenge it measures 75, stands above the number of participants, and is
 * left out when codeUrl is empty.
 */
import { ImageExt, StyleSheet, Text } from '@common/ui';
import type { ShareInfoBean } from '@common/view/share/ShareInfoBean';
import type { ReactNode } from 'react';
import { View } from 'react-native';

interface PosterStripProps {
  data: ShareInfoBean;
  /** A PNG picture in Base64, or as an address. */
  codeUrl: string;
  /** Of the poster. */
  height: number;
}

/**
 * Code puts this before a string only if the string does not begin with it, so bare Base64 becomes
 * a data URI and a complete one is not prefixed twice.
 */
const PNG = 'data:image/png;base64,';

const Code = ({ codeUrl, size }: { codeUrl: string; size: number }) => (
  <ImageExt source={{ uri: codeUrl.startsWith(PNG) ? codeUrl : PNG + codeUrl }} style={{ width: size, height: size }} />
);

/** On a small phone the texts need more than their share of the poster. */
const Strip = ({ height, texts, code }: { height: number; texts: ReactNode; code: ReactNode }) => (
  <View style={[styles.strip, { minHeight: height / 5 }]}>
    <View style={styles.texts}>{texts}</View>
    {code}
  </View>
);

/** What is shared, and the code that leads there. */
export const LinkStrip = ({ data: { title, content }, codeUrl, height }: PosterStripProps) => (
  <Strip
    height={height}
    texts={
      <>
        {Boolean(title) && (
          <Text numberOfLines={2} style={styles.title}>
            {title}
          </Text>
        )}
        <Text numberOfLines={2} style={styles.content}>
          {content}
        </Text>
      </>
    }
    code={<Code codeUrl={codeUrl} size={height / 6} />}
  />
);

/** What a clock-in challenge promises, and how many take part. */
export const ClockInStrip = ({ data, codeUrl, height }: PosterStripProps) => (
  <Strip
    height={height}
    texts={
      <>
        <Text style={styles.challenge}>{data.title}</Text>
        <Text style={styles.small}>
          奖金：<Text style={styles.challenge}>{data.money_award}</Text>
        </Text>
        <Text style={styles.small}>{`${data.start_date} ~ ${data.end_date}`}</Text>
      </>
    }
    code={
      <View style={styles.joined}>
        {Boolean(codeUrl) && <Code codeUrl={codeUrl} size={height / 8} />}
        <Text style={styles.small}>已参与{data.join_num}</Text>
      </View>
    }
  />
);

/**
 * The strip is pinned to the left, right and bottom, so it lies over the picture and grows upwards
 * when its texts need more than the minimum height.
 */
const styles = StyleSheet.create({
  strip: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    paddingVertical: 6,
    paddingHorizontal: 12,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    backgroundColor: 'rgba(0,0,0,0.6)',
  },
  texts: { flex: 1, gap: 4 },
  title: { fontSize: 15, color: 'white' },
  content: { fontSize: 13, color: 'white' },
  challenge: { fontSize: 14, color: 'white' },
  small: { fontSize: 10, color: 'white' },
  joined: { alignItems: 'center', gap: 4 },
});
