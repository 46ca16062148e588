const {getDefaultConfig} = require('expo/metro-config');
const {createHash} = require('node:crypto');

const config = getDefaultConfig(__dirname);

// Modules are evaluated on first use, so that a screen's packages cost nothing until it opens.
config.transformer.getTransformOptions = async () => ({
  transform: {experimentalImportSupport: false, inlineRequires: true},
});

// Without it, packages that have one file for `import` and another for `require` are bundled twice.
config.resolver.unstable_conditionsByPlatform.web.push('module');

// `EXPO_PUBLIC_…` variables are written into the compiled files, which Metro caches. They are part of the cache key, so
// that a release never gets the values of an earlier build, such as a test's passphrase.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion += createHash('sha256').update(JSON.stringify(settings.sort())).digest('hex');

module.exports = config;
