/*
 * Draws three small pages that phones lay out otherwise than browsers do, each once with its trap
 * and once mended, and has findOtherSizes measure both. The trap must be reported by its name, and
 * the mended page must give an empty list, so a finder that reports too much fails as well.
 */
import assert from 'node:assert/strict';
import { journey } from './journey';
import { findOtherSizes } from './phoneLayout';

/** Every view of the toolkit begins so. */
const VIEW = `div { display: flex; flex-direction: column; flex-shrink: 0; position: relative; box-sizing: border-box;
  border: 0 solid; min-width: 0 }`;

/**
 * Each key is also the label or the text of the box that should differ, because a finding quotes
 * the box by that.
 */
const traps = {
  'A height by its ratio': (mended: boolean) => `
    <div class="row" style="flex-flow: row wrap; ${mended ? 'align-items: flex-start' : ''}">
      <div class="card" aria-label="A height by its ratio" style="width: 90px; aspect-ratio: 1"></div>
    </div>`,
  'A share of a padded card': (mended: boolean) => `
    <div class="card" style="height: 90px; ${mended ? '' : 'padding: 9px'}">
      <img class="ground" aria-label="A share of a padded card" style="position: absolute; width: 100%; height: 100%">
    </div>`,
  'A text that was not told to give way': (mended: boolean) => `
    <div class="row" style="flex-direction: row">
      <div class="icon" style="width: 90px"></div>
      <span class="text" dir="auto" ${mended ? 'style="flex-shrink: 1"' : ''}>A text that was not told to give way</span>
    </div>`,
};

journey('what a phone lays out otherwise is found, and nothing else', async ({ page }) => {
  for (const [name, draw] of Object.entries(traps)) {
    const found = async (mended: boolean) => {
      // The page is 200px wide, so beside the 90px icon a text has 110px left.
      await page.setContent(
        `<style>${VIEW}</style><main id="root"><div class="page" style="width: 200px">${draw(mended)}`,
      );
      // A finding starts with the name in double quotes, so the piece after the first quote is the
      // name.
      return (await findOtherSizes(page)).map((line) => line.split('"')[1]);
    };
    assert.deepEqual([await found(false), await found(true)], [[name], []]);
  }
});
