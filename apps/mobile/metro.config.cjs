const { createHash } = require('node:crypto');
const { readdirSync, readFileSync } = require('node:fs');
const { join } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');
const { describePackages } = require('./direct-imports.cjs');

const config = getDefaultConfig(__dirname);

// Metro caches compiled files, and doesn't know which other files our plugins read.
const plugins = readdirSync(__dirname).filter((name) => name.endsWith('.cjs'));
config.cacheVersion = createHash('sha256')
  .update(plugins.map((name) => readFileSync(join(__dirname, name), 'utf8')).join())
  .update(describePackages().join())
  .digest('hex');

// In browsers, a module is evaluated when it is first used, not when the page loads.
config.transformer.getTransformOptions = async (_files, { dev, platform }) => ({
  transform: { experimentalImportSupport: true, inlineRequires: platform === 'web' && !dev },
});

// Expo evaluates a module immediately if one of its dependencies has side effects, which would be most
// of the application. Here, only imports without a name are for side effects.
const { customSerializer } = config.serializer;
config.serializer.customSerializer = (entry, before, graph, options) => {
  if (graph.transformOptions.platform === 'web') {
    for (const module of graph.dependencies.values()) module.sideEffects = null;
  }
  return customSerializer(entry, before, graph, options);
};

// Browsers can draw SVG without the package that phones need.
const drawing = join(__dirname, '../../ui-kit/native/src/browser-svg.tsx');
config.resolver.resolveRequest = (context, name, platform) =>
  platform === 'web' && name === 'react-native-svg'
    ? { type: 'sourceFile', filePath: drawing }
    : context.resolveRequest(context, name, platform);

// The reader of QR codes in browsers is a WebAssembly file.
config.resolver.assetExts.push('wasm');

// Expo also prints its own address, at which the application finds no API. That page redirects to the
// sandbox, which serves both.
config.server.enhanceMiddleware = (serve) => (request, response, next) => {
  const { host = '' } = request.headers;
  if (host !== 'localhost:8081' || !request.url.includes('platform=web')) {
    return serve(request, response, next);
  }
  response.setHeader('content-type', 'text/javascript');
  response.end(`location.port = ${process.env.PORT}`);
};

module.exports = config;
