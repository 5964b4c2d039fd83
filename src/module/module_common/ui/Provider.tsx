import KitProvider from '@ant-design/react-native/lib/provider';
import { globalColors } from '@common/style/colors';
import type { ReactNode } from 'react';

const theme = { brand_primary: globalColors.mainColor, brand_primary_tap: globalColors.mainColor };

/** Gives the kit's controls the app's colours, and a layer above every page. */
export const Provider = ({ children }: { children: ReactNode }) => <KitProvider theme={theme}>{children}</KitProvider>;
