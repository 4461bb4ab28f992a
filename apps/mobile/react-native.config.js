const { unusedPackages } = require('./native-services.cjs');

/** Expo's own modules ignore this file; `native-project.cjs` leaves those out. */
module.exports = {
  dependencies: Object.fromEntries(
    unusedPackages.map((name) => [name, { platforms: { android: null, ios: null } }]),
  ),
};
