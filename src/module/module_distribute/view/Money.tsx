import { PriceView } from '@common/view/price/PriceView';
import type { ComponentProps } from 'react';

/** What was earned: real money on every phone, and nothing is ¥0. */
export const Money = (props: ComponentProps<typeof PriceView>) => (
  <PriceView fontSize={18} {...props} isEntityPrice isNeedShowFree={false} />
);
