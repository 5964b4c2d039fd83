const { existsSync, readdirSync } = require('node:fs');
const { dirname, join, relative } = require('node:path');

const { keyOf } = require('./keyOf');

const features = join(__dirname, '../src/module');

/** The picture gou_icon of the folder module_campus has the key module_campus_gou_icon. */
function fileOf(key) {
  for (const folder of readdirSync(features).filter((name) => key.startsWith(keyOf(name, '')))) {
    const file = join(features, folder, 'res/images', key.slice(keyOf(folder, '').length));
    const ending = ['png', 'gif'].find((kind) => existsSync(`${file}@3x.${kind}`));
    if (ending) return `${file}.${ending}`;
  }
  throw new Error(`There is no picture ${key}. Those of art/pictures are drawn by "npm run art".`);
}

/** Lets each source file register the pictures that it names: so a picture loads with the first page that shows it. */
module.exports = ({ template }) => ({
  visitor: {
    Program(program, { file, filename }) {
      const keys = new Set(file.code.match(/\bmodule_[a-zA-Z0-9]+_\w+/g));
      if (!keys.size) return;
      const pictures = Array.from(keys, (key) => `${key}: require('./${relative(dirname(filename), fileOf(key))}')`);
      const register = `require('@common/res/globalImages').registerImages({ ${pictures} });`;
      program.unshiftContainer('body', template.statement.ast(register));
    },
  },
});
