const config = require('../../metro.config.js');

// The app's bundler leaves this folder out.
config.resolver.blockList = [config.resolver.blockList].flat().filter((pattern) => !pattern.test(__filename));

module.exports = config;
