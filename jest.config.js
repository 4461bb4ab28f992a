/** Unit tests run as the web target does: real components in a real document. */
export default {
  preset: 'jest-expo/web',
  roots: ['<rootDir>/apps/mobile', '<rootDir>/libs', '<rootDir>/ui-kit'],
  setupFiles: ['<rootDir>/jest.setup.js'],
};
