/*
 * Shows the classroom in a frame within the page; without an address the frame gets no source.
 */
import { useWideWindow } from '@common/style/useWideWindow';

export function WebRoom({ address }: { address: string }) {
  useWideWindow();
  return (
    <iframe
      title="直播教室"
      src={address || undefined}
      allow="autoplay; camera; microphone; fullscreen; display-capture"
      style={{ flex: 1, border: 0 }}
    />
  );
}
