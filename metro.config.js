const {createHash} = require('node:crypto');

const {getDefaultConfig} = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// A module runs when its first member is used, so a screen's packages cost nothing before that screen opens.
config.transformer.getTransformOptions = async () => ({
  transform: {experimentalImportSupport: false, inlineRequires: true},
});

// Packages with one file for bundlers and another for Node.js would else reach the browser in both forms.
config.resolver.unstable_conditionsByPlatform.web.push('module');

// A build's settings are written into the compiled files, which are kept for the next build. With other settings those
// won't do: a release would have the passphrase of the last trial.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion += createHash('sha256').update(JSON.stringify(settings.sort())).digest('hex');

module.exports = config;
