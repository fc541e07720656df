/**
 * For every path that it opens, the router sorts all routes anew and builds their patterns, so that one
 * that several groups share opens in the current group. Here each path has one route, and the first
 * result serves for all.
 */
const keepRoutePatterns = ({ template }) => ({
  visitor: {
    FunctionDeclaration({ node }, { filename }) {
      if (node.id?.name !== 'getConfigResources' || !filename?.includes('expo-router/build/fork'))
        return;
      const reuse = 'if (cachedConfigResources[0] === options) return cachedConfigResources[1];';
      node.body.body.unshift(template.statement.ast(reuse));
    },
  },
});

module.exports = (api) => {
  api.cache(true);
  return { presets: ['babel-preset-expo'], plugins: [keepRoutePatterns] };
};
