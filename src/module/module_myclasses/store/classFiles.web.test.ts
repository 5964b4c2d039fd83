/*
 * Runs addresses through `openFile` as on the web, with its three ways out replaced by spies, and
 * checks which one was taken.
 */
import * as links from '@common/helper/link/openLink';
import { mapRecord } from '@common/helper/load/mapRecord';
import { Courseware } from '../bean/classRecords';
import { openFile } from './classFiles';

// `main.ai` itself ends like a picture, so `a.mp4` on that host must still open as a link.
test.each([
  ['https://main.ai/a.png', 'picture'],
  ['https://school.example/a.JPG?size=2', 'picture'],
  ['https://main.ai/a.mp4', 'link'],
  ['https://school.example/a.png.pdf', 'link'],
  ['', 'words'],
])('%s opens as a %s', (ware_url, kind) => {
  const open = {
    picture: jest.spyOn(globalRouter, 'push').mockImplementation(),
    link: jest.spyOn(links, 'openLink').mockImplementation(),
    words: jest.spyOn(globalThis, 'showToast').mockImplementation(),
  };
  openFile(mapRecord(Courseware, { ware_url }), {});
  // Collects the names of all spies that were called, so a second way taken besides the right one
  // fails as well.
  expect(Object.entries(open).flatMap(([name, way]) => (way.mock.calls.length ? name : []))).toEqual([kind]);
});
