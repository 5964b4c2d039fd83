process.env.TZ = 'Asia/Shanghai';

/** Tests run once, as iOS; those named *.android.test or *.web.test run as that platform instead. */
const project = (platform, testMatch, testPathIgnorePatterns = []) => ({
  displayName: platform,
  preset: `jest-expo/${platform}`,
  rootDir: __dirname,
  testMatch,
  testPathIgnorePatterns: ['/node_modules/', '/build/', ...testPathIgnorePatterns],
  setupFiles: platform === 'web' ? [] : ['react-native-gesture-handler/jestSetup'],
  setupFilesAfterEnv: ['<rootDir>/scripts/jest.setup.ts'],
  // No test counts the calls of the one before. Logins, records and spies stay until the end of the file.
  clearMocks: true,
  // Pictures are stored at three pixels a point only.
  moduleNameMapper: {
    '^(.+/res/images/.+)\\.(png|gif)$': '$1@3x.$2',
    '^@feature/(.*)$': '<rootDir>/src/module/module_$1',
  },
  transformIgnorePatterns: [
    '/node_modules/(?!(react-native|@react-native|expo|@expo|@react-navigation|@shopify|mobx|hono|@hono))',
  ],
});

module.exports = {
  // It only ends what hangs, however busy the machine is. A test that runs out of time also spoils those after it.
  testTimeout: 600_000,
  projects: [
    project('ios', ['**/*.test.ts?(x)'], ['\\.(android|web)\\.test\\.']),
    project('android', ['**/*.android.test.ts?(x)']),
    project('web', ['**/*.web.test.ts?(x)']),
  ],
};
