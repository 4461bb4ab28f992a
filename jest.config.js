import preset from 'jest-expo/web/jest-preset.js';

const SCRIPTS = '\\.[jt]sx?$';
const [transformer, options] = preset.transform[SCRIPTS];

// The same dates and times on every computer. Jest's workers get this time zone, too.
process.env.TZ = 'UTC';

/** Unit tests use the browser's files and render real components in a simulated document. */
export default {
  preset: 'jest-expo/web',
  roots: ['<rootDir>/apps/mobile', '<rootDir>/libs', '<rootDir>/ui-kit'],
  transform: {
    [SCRIPTS]: [transformer, { ...options, plugins: ['./jest.later-imports.cjs'] }],
  },
  setupFiles: ['<rootDir>/jest.setup.js'],
  // A test doesn't count the calls of those before it, nor those of its own first try.
  clearMocks: true,
  // Some tests start a real server, which takes long on a busy machine.
  testTimeout: 60_000,
  moduleNameMapper: {
    '^@testing-library/react$': '<rootDir>/jest.testing-library.cjs',
    '^react-native-svg$': '<rootDir>/ui-kit/native/src/browser-svg.tsx',
    // Jest can't read the single modules of this package in their usual format.
    '^lucide-react-native/icons/(.*)$':
      '<rootDir>/node_modules/lucide-react-native/dist/cjs/icons/$1.js',
    '^@react-native/assets-registry/registry$': 'react-native-web/asset-registry',
  },
};
