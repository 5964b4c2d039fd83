import type { QVNLayoutTypeEnum, QVNPlayTypeEnum } from '@common/enum/PlayEnums';
import { nativeView } from '@common/host/nativeView';
import type { Ref } from 'react';
import { codegenNativeCommands, type ViewProps } from 'react-native';
import type { PlayProgress } from './playerEvents';

type Listener<Report> = (event: { nativeEvent: Report }) => void;

export interface RCTVideoProps extends ViewProps {
  ref?: Ref<any>;
  /** Where a browser finds the film; the phone's player asks for it by id and token. */
  address?: string;
  isFullscreen?: boolean;
  manualRotation?: boolean;
  layoutType?: QVNLayoutTypeEnum;
  playScreenType?: QVNPlayTypeEnum;
  /** Whether the player shows its own controls. */
  needDefaultUi?: boolean;
  hideBackIcon?: boolean;
  videoAspectRatio?: string;
  onToggleScreen?(): void;
  onVideoStatusCallback?: Listener<{ playStatus: number }>;
  onVideoProgressCallback?: Listener<PlayProgress>;
  onLockScreenCallBack?: Listener<{ locked: boolean }>;
  onCloseWindowCallback?(): void;
}

/** The phone's own video player. */
export const RCTVideo = nativeView<RCTVideoProps>('QvnVideoView');

type Commands = Record<string, (view: unknown, ...values: unknown[]) => void>;

export const sendCommand = (view: unknown, command: string, values: unknown[]) =>
  codegenNativeCommands<Commands>({ supportedCommands: [command] })[command](view, ...values);
