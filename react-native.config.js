const {existsSync} = require('node:fs');
const {join} = require('node:path');

// The crash log's own build step stops an iPhone build that has no Firebase service file. app.config.ts asks for both, too.
const hasServices = ['google-services.json', 'GoogleService-Info.plist'].every((name) =>
  existsSync(join(__dirname, name)),
);

module.exports = hasServices
  ? {}
  : {dependencies: {'@react-native-firebase/crashlytics': {platforms: {ios: {scriptPhases: []}}}}};
