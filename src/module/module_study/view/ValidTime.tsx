import { Text } from '@common/ui';
import type { StyleProp, TextStyle } from 'react-native';
import { daysLeft } from '../store/validity';

/** Until when a course can be studied, with the days that are left. */
export function ValidTime({ date, style }: { date: string; style: StyleProp<TextStyle> }) {
  const left = daysLeft(date);
  return (
    <Text style={style}>
      {date}
      {left && (
        <>
          {` ${left.before}`}
          <Text style={[style, { color: globalColors.mainColor }]}>{left.word}</Text>
          {left.after}
        </>
      )}
    </Text>
  );
}
