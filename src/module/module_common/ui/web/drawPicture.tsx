import { Guid } from '@common/helper/value/Guid';
import { inTime } from '@common/network/inTime';
import { backstage } from './Backstage';
import { sealedPage } from './sealedPage';
import { WebPage } from './WebPage';

/** Makes it as wide as a phone's screen at least: most drawings name a small size, or none. */
const drawingScript = (drawing: string) => `
const picture = new Image();
picture.onload = () => {
  const canvas = document.createElement('canvas');
  const scale = Math.max(1, 1080 / picture.width);
  canvas.width = picture.width * scale;
  canvas.height = picture.height * scale;
  const brush = canvas.getContext('2d');
  brush.fillStyle = 'white';
  brush.fillRect(0, 0, canvas.width, canvas.height);
  brush.drawImage(picture, 0, 0, canvas.width, canvas.height);
  post('drawn', { png: canvas.toDataURL().split(',')[1] });
};
picture.onerror = () => post('failed');
picture.src = 'data:image/svg+xml;base64,${drawing}';`;

/** Makes a PNG picture of a drawing (SVG), both in Base64. */
export function drawPicture(drawing: string) {
  const name = Guid.NewGuid().ToString('N');
  const drawn = new Promise<string>((resolve, reject) => {
    const receive = (message: string) => {
      const { png } = JSON.parse(message);
      if (png) resolve(png);
      else reject(new Error('this is no picture'));
    };
    backstage.set(
      name,
      <WebPage title="图片" html={sealedPage({ script: drawingScript(drawing) })} onMessage={receive} />,
    );
  });
  return inTime(drawn, 30_000).finally(() => backstage.delete(name));
}
