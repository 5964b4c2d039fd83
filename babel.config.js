module.exports = (api) => {
  api.cache(true);
  return {
    presets: [['babel-preset-expo', { decorators: false }]],
    plugins: ['./art/bringPictures', ['@babel/plugin-proposal-decorators', { version: '2023-11' }]],
    // Jest loads no modules by itself.
    env: { test: { plugins: ['@babel/plugin-transform-dynamic-import'] } },
  };
};
