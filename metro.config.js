const {getDefaultConfig} = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// A module runs when its first member is used, so a screen's packages cost nothing before that screen opens.
config.transformer.getTransformOptions = async () => ({
  transform: {experimentalImportSupport: false, inlineRequires: true},
});

module.exports = config;
