const {existsSync} = require('node:fs');
const {join} = require('node:path');

// Crashlytics' build step fails an iPhone build without Firebase's service files (see app.config.ts), so it is removed.
const hasServices = ['google-services.json', 'GoogleService-Info.plist'].every((name) =>
  existsSync(join(__dirname, name)),
);

module.exports = hasServices
  ? {}
  : {dependencies: {'@react-native-firebase/crashlytics': {platforms: {ios: {scriptPhases: []}}}}};
