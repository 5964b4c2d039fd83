/*
 * Renders one PNG contact sheet for each feature named on the command line. Every image in the
 * feature's folder is embedded in a grid, and the grid is drawn twice, one above the other. Paths
 * are relative, so it has to run from the project's root.
 */
import { mkdirSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { resvg } from './draw';

const columns = 10;
const cell = { width: 150, height: 150 };

/** `npx tsx art/sheet.ts common` shows a feature's pictures on white and on dark ground in build/art/common.png. */
function drawSheet(feature: string) {
  const folder = `src/module/module_${feature}/res/images`;
  const files = readdirSync(folder);
  // The height of one grid: 23 files need 3 rows, so 450, and the sheet is 900 high.
  const half = Math.ceil(files.length / columns) * cell.height;

  const cells = files.map((file, index) => {
    const picture = readFileSync(`${folder}/${file}`);
    const [name, kind] = file.split(/@3x\./);
    // Reads the size from the file's header: little-endian at 6 and 8 in a GIF. Any other kind is
    // read as a PNG, big-endian at 16 and 20.
    const [width, height] =
      kind === 'gif'
        ? [picture.readUInt16LE(6), picture.readUInt16LE(8)]
        : [picture.readUInt32BE(16), picture.readUInt32BE(20)];
    // Never enlarges: a picture of 690 by 1180 is held by its height, 110 / 1180, and becomes
    // about 64 by 110.
    const scale = Math.min(2 / 3, 130 / width, 110 / height);
    const left = (index % columns) * cell.width + cell.width / 2;
    const top = Math.floor(index / columns) * cell.height;
    return `<image x="${left - (width * scale) / 2}" y="${top + 65 - (height * scale) / 2}" width="${width * scale}"
      height="${height * scale}" href="data:image/${kind};base64,${picture.toString('base64')}"/>
      <text x="${left}" y="${top + 138}" text-anchor="middle" font-family="Noto Sans CJK SC" font-size="11"
      fill="#888">${name}</text>`;
  });
  const width = columns * cell.width;
  const sheet = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${half * 2}">
    <rect width="100%" height="100%" fill="#fff"/><rect y="${half}" width="100%" height="${half}" fill="#3a3d42"/>
    ${cells.join('')}<g transform="translate(0 ${half})">${cells.join('')}</g></svg>`;
  mkdirSync('build/art', { recursive: true });
  writeFileSync(`build/art/${feature}.png`, resvg(sheet).render().asPng());
}

for (const feature of process.argv.slice(2)) drawSheet(feature);
