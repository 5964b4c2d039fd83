import { useEffectEvent } from '@common/helper/page/useEffectEvent';
import { Once } from '@common/helper/send/Once';
import { countDownTo } from '@common/helper/value/countDownTo';
import { itnFormat } from '@common/i18n/translations';
import { globalColors } from '@common/style/colors';
import { StyleSheet, Text, Touchable } from '@common/ui';
import { observer } from 'mobx-react-lite';
import { type ReactNode, useEffect, useLayoutEffect, useState } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

/** True starts the countdown, unless it runs. False is for callers that report a failure: the button stays ready. */
type Start = (isCounting: boolean) => void;

interface CountDownProps {
  /** In seconds. One below 0 ends at once, without `onEnd`. */
  duration?: number;
  initTitle?: string;
  /** Text key of the running title; with an empty one `renderView` gets the seconds left as a number. */
  countDownFmt?: string;
  initColor?: string;
  countDownColor?: string;
  autoStart?: boolean;
  enable?: boolean;
  /** While a promise that it gives runs, the button shows that the press has arrived. */
  onClick?(start: Start): unknown;
  onEnd?(): void;
  renderView?(title: string | number, isCounting: boolean, isEnabled: boolean): ReactNode;
  /** Hands out the start when the view first shows. */
  onCallBackStartCountDown?(start: Start): void;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** The button that sends a code and counts until it may send another; with `renderView` any countdown. */
export const CountDown = observer(
  ({
    duration = 5,
    initTitle = itnFormat('getVerifyCode'),
    countDownFmt = 'verifyCodeFmt',
    initColor = globalColors.mainColor,
    countDownColor = globalColors.supportColor,
    enable = true,
    ...props
  }: CountDownProps) => {
    const [sending] = useState(() => new Once());
    const [startedAt, setStartedAt] = useState<number>();
    const [left, setLeft] = useState(duration);
    const isCounting = startedAt !== undefined;
    const start: Start = (isStart) => {
      if (isStart) setStartedAt((running) => running ?? Date.now());
    };

    const tick = useEffectEvent((seconds: number) => {
      setLeft(seconds);
      if (seconds > 0) return;
      setStartedAt(undefined);
      if (duration > -0.1) props.onEnd?.();
    });
    const run = useEffectEvent((from: number) => countDownTo(from + duration * 1000 + 100, tick));
    // Before the screen is drawn, so that no old number shows.
    useLayoutEffect(() => (startedAt === undefined ? undefined : run(startedAt)), [startedAt]);

    const begin = useEffectEvent(() => {
      props.onCallBackStartCountDown?.(start);
      start(Boolean(props.autoStart));
    });
    useEffect(() => begin(), []);

    const running = countDownFmt ? itnFormat(countDownFmt, { num: Math.round(left) }) : left;
    const title = isCounting ? running : initTitle;
    if (props.renderView) return props.renderView(title, isCounting, enable && !isCounting);
    return (
      <View style={props.style}>
        <Touchable
          activeOpacity={0.8}
          clickEnable={enable && !isCounting}
          isBusy={sending.isRunning}
          hitSlop={10}
          onPress={() => sending.run(async () => props.onClick?.(start))}
        >
          <Text
            style={[
              styles.title,
              { color: isCounting || sending.isRunning ? countDownColor : initColor },
              props.textStyle,
            ]}
          >
            {title}
          </Text>
        </Touchable>
      </View>
    );
  },
);

const styles = StyleSheet.create({ title: { fontSize: 15 } });
