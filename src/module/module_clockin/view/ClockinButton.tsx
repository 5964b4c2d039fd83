import { FooterButton } from '@common/view/bar/FooterButton';
import { View } from 'react-native';

interface ClockinButtonProps {
  /** Without one the bar is empty. */
  title?: string;
  /** Without it nothing can be done. */
  onPress?(): unknown;
  isGrey?: boolean;
  isBusy?: boolean;
}

/** The bar at the foot of the clock-in pages. */
export const ClockinButton = ({ title, onPress, isGrey, isBusy }: ClockinButtonProps) => (
  <FooterButton
    title={title}
    isBusy={isBusy}
    btnProps={{ disabled: !onPress }}
    buttonStyle={isGrey && { borderWidth: 0, backgroundColor: '#cecece' }}
    onSubmit={() => void onPress?.()}
  >
    {title === undefined ? <View /> : undefined}
  </FooterButton>
);
