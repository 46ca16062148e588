// Jest runs CommonJS, where a screen's lazy `import()` has to be a `require`.
const importAsRequire = () => ({
  pre(file) {
    file.set('@babel/plugin-proposal-dynamic-import', true);
  },
});

module.exports = (api) => {
  const isTest = api.env('test');
  return {presets: ['babel-preset-expo'], plugins: isTest ? [importAsRequire] : []};
};
