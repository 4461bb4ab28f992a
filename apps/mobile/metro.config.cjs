const { createHash } = require('node:crypto');
const { readdirSync, readFileSync } = require('node:fs');
const { join } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');
const { describePackages } = require('./direct-imports.cjs');

const config = getDefaultConfig(__dirname);

// Metro keeps what it has compiled, and doesn't know what our plugins look at besides.
const plugins = readdirSync(__dirname).filter((name) => name.endsWith('.cjs'));
config.cacheVersion = createHash('sha256')
  .update(plugins.map((name) => readFileSync(join(__dirname, name), 'utf8')).join())
  .update(describePackages().join())
  .digest('hex');

// In a browser a module runs when something of it is first needed, not when the page loads.
config.transformer.getTransformOptions = async (_files, { dev, platform }) => ({
  transform: { experimentalImportSupport: true, inlineRequires: platform === 'web' && !dev },
});

// Expo has a module run at once if anything below it says of itself that it changes its surroundings,
// which holds for most of the application. Imports without a name do that, and all others can wait.
const { customSerializer } = config.serializer;
config.serializer.customSerializer = (entry, before, graph, options) => {
  if (graph.transformOptions.platform === 'web') {
    for (const module of graph.dependencies.values()) module.sideEffects = null;
  }
  return customSerializer(entry, before, graph, options);
};

// A browser draws by itself what phones need a package for.
const drawing = join(__dirname, '../../ui-kit/native/src/browser-svg.tsx');
config.resolver.resolveRequest = (context, name, platform) =>
  platform === 'web' && name === 'react-native-svg'
    ? { type: 'sourceFile', filePath: drawing }
    : context.resolveRequest(context, name, platform);

// What reads QR codes in a browser.
config.resolver.assetExts.push('wasm');

// Expo names its own address as well, where the application would miss what it talks to. The sandbox's
// leads to both.
config.server.enhanceMiddleware = (serve) => (request, response, next) => {
  const { host = '' } = request.headers;
  if (host !== 'localhost:8081' || !request.url.includes('platform=web')) {
    return serve(request, response, next);
  }
  response.setHeader('content-type', 'text/javascript');
  response.end(`location.port = ${process.env.PORT}`);
};

module.exports = config;
