// Jest runs CommonJS, where a screen's lazy `import()` has to be a `require`.
const importAsRequire = () => ({
  pre(file) {
    file.set('@babel/plugin-proposal-dynamic-import', true);
  },
});

module.exports = (api) => {
  const isTest = api.env('test');
  // Writes the typed effects of workers as plain ones, which cost nothing more at run time.
  return {presets: ['babel-preset-expo'], plugins: ['macros', ...(isTest ? [importAsRequire] : [])]};
};
