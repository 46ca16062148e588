// The app's own bundle with one difference: the kit's page stands where the app would.
const config = require('../metro.config');

const {resolveRequest} = config.resolver;

config.resolver.resolveRequest = (context, name, platform) => {
  const wanted = name === './src/shell/start/App' ? './src/kit-page' : name;
  return (resolveRequest ?? context.resolveRequest)(context, wanted, platform);
};

module.exports = config;
