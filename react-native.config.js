const {existsSync} = require('node:fs');
const {join} = require('node:path');

// The crash log's own build step stops an iPhone build that has no Firebase service file.
module.exports = existsSync(join(__dirname, 'GoogleService-Info.plist'))
  ? {}
  : {dependencies: {'@react-native-firebase/crashlytics': {platforms: {ios: {scriptPhases: []}}}}};
