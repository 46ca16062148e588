// The app's own Metro configuration, except that the kit's page replaces the app.
const config = require('../metro.config');

const {resolveRequest} = config.resolver;

config.resolver.resolveRequest = (context, name, platform) => {
  const wanted = name === './src/shell/start/App' ? './src/kit-page' : name;
  return (resolveRequest ?? context.resolveRequest)(context, wanted, platform);
};

module.exports = config;
