/*
 * Spins the lucky grid with made-up prizes and a timer in place of a server's answer, then shows
 * the prize at which it stopped.
 */
import { adapterSize } from '@common/style/ScaledStyleSheet';
import { StyleSheet } from '@common/ui';
import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import type { Lottery } from '../store/LuckStore';
import { LuckyGrid } from '../view/LuckyGrid';

const names = ['谢谢参与', '三折优惠券', '谢谢参与', '五折优惠券', '谢谢参与', '七折优惠券'];
const prizes = names.map((price_name, place) => ({ price_name, color: place % 2 ? 'white' : '#ffd099' }));

/** Tries out the grid, without the school. */
export function LuckTestScreen() {
  const grid = useRef<Lottery>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Leaving the page cancels a pending stop. The cleanup reads the ref when it runs, so it finds
  // the timer that `start` set after mounting.
  useEffect(() => () => clearTimeout(timer.current), []);
  const start = () => {
    grid.current?.play();
    // The random place is always within the list: 0.5 × 6 gives 3, which is 五折优惠券. `onEnd` uses
    // the place it receives to look up the name in the same list.
    timer.current = setTimeout(() => grid.current?.stop(Math.floor(Math.random() * prizes.length)), 2500);
  };
  return wrapWithSafe(
    <View style={styles.page}>
      <LuckyGrid
        ref={grid}
        prizes={prizes}
        size={adapterSize(300)}
        button={globalImages.module_Project_LuckyIn}
        onStart={start}
        onEnd={(place) => showAlert(`恭喜你抽到 ${prizes[place].price_name} 奖品`)}
      />
    </View>,
    true,
    { backgroundColor: 'white' },
  );
}

const styles = StyleSheet.create({ page: { flex: 1, padding: 30, backgroundColor: 'white' } });
