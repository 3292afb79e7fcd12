/** Tests run as CommonJS modules, where import() has to be a require. */
const importAsRequire = ({ template }) => {
  const load = template.expression(
    'Promise.resolve().then(() => require("@babel/runtime/helpers/interopRequireWildcard")(require(FILE)))',
  );
  return {
    visitor: {
      Import: ({ parentPath }) => void parentPath.replaceWith(load({ FILE: parentPath.node.arguments[0] })),
    },
  };
};

module.exports = api => {
  api.cache(true);
  return { presets: ['babel-preset-expo'], env: { test: { plugins: [importAsRequire] } } };
};
