/** Phones before iOS 14.5 take no static fields within a class: they are set after it, where `this` is no longer the class. */
const staticFields = ({ types }) => ({
  visitor: {
    ClassDeclaration(path) {
      const fields = path.get('body.body').filter((part) => part.isClassProperty({ static: true }) && part.node.value);
      const hasOwnThis = (part) => part.isClassProperty() || (part.isFunction() && !part.isArrowFunctionExpression());
      for (const field of fields) {
        field.traverse({
          ThisExpression(self) {
            if (self.findParent(hasOwnThis) === field) self.replaceWith(types.cloneNode(path.node.id));
          },
        });
      }
      const set = ({ node: { key, value } }) =>
        types.expressionStatement(types.assignmentExpression('=', types.memberExpression(path.node.id, key), value));
      path.insertAfter(fields.map(set));
      for (const field of fields) field.remove();
    },
  },
});

module.exports = (api) => {
  api.cache(true);
  return {
    presets: [['babel-preset-expo', { decorators: false }]],
    plugins: ['./art/bringPictures', staticFields, ['@babel/plugin-proposal-decorators', { version: '2023-11' }]],
    // Jest loads no modules by itself.
    env: { test: { plugins: ['@babel/plugin-transform-dynamic-import'] } },
  };
};
