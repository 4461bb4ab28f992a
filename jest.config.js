import preset from 'jest-expo/web/jest-preset.js';

const SCRIPTS = '\\.[jt]sx?$';
const [transformer, options] = preset.transform[SCRIPTS];

/** Unit tests run as the web target does: real components in a real document. */
export default {
  preset: 'jest-expo/web',
  roots: ['<rootDir>/apps/mobile', '<rootDir>/libs', '<rootDir>/ui-kit'],
  transform: {
    [SCRIPTS]: [transformer, { ...options, plugins: ['./jest.later-imports.cjs'] }],
  },
  setupFiles: ['<rootDir>/jest.setup.js'],
  // Some wait for a real server to start, and a busy machine takes its time.
  testTimeout: 30_000,
  moduleNameMapper: {
    '^react-native-svg$': '<rootDir>/ui-kit/native/src/browser-svg.tsx',
    // These two packages offer their single files as modules that Jest doesn't read.
    '^lucide-react-native/icons/(.*)$':
      '<rootDir>/node_modules/lucide-react-native/dist/cjs/icons/$1.js',
    '^@react-native/assets-registry/registry$': 'react-native-web/asset-registry',
  },
};
