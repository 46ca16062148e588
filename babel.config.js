// Jest runs CommonJS, where a screen's lazy `import()` has to be a `require`.
const importAsRequire = () => ({
  pre(file) {
    file.set('@babel/plugin-proposal-dynamic-import', true);
  },
});

/**
 * Compiles `yield* call(…)` to `yield call(…)`. Only TypeScript needs the asterisk (see `src/core/store/effects.ts`), and
 * the phones' JavaScript engine needs 400 bytes for each.
 */
const yieldEffects = () => ({
  visitor: {
    YieldExpression({node, scope}) {
      const binding = scope.getBinding(node.argument?.callee?.name);
      if (binding?.path.parent.source?.value.endsWith('/effects')) node.delegate = false;
    },
  },
});

module.exports = (api) => {
  const isTest = api.env('test');
  return {presets: ['babel-preset-expo'], plugins: [yieldEffects, ...(isTest ? [importAsRequire] : [])]};
};
