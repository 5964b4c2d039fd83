export const WebRoom = ({ address }: { address: string }) => (
  <iframe
    title="直播教室"
    src={address || undefined}
    allow="autoplay; camera; microphone; fullscreen; display-capture"
    style={{ flex: 1, border: 0 }}
  />
);
