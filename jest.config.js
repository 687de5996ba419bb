// No phone need stand in Vietnam: whatever uses the phone's own clock shows here.
process.env.TZ = 'America/New_York';

/** The app runs in its browser form, against the real stand-in back end over HTTP. */
module.exports = {
  preset: 'jest-expo/web',
  testEnvironment: '<rootDir>/tests/environment.js',
  setupFiles: ['<rootDir>/tests/setup.js'],
  testMatch: ['**/*.test.ts', '**/*.test.tsx'],
  testPathIgnorePatterns: ['/node_modules/', '/e2e/', '/dist/'],
  moduleNameMapper: {
    '^@/(.*)$': '<rootDir>/app/$1',
    '^@installation$': '<rootDir>/settings/demo.json',
    '^@extra-features$': '<rootDir>/app/features/extra.ts',
  },
  transformIgnorePatterns: [
    'node_modules/(?!((jest-)?react-native|@react-native(-community)?|expo|@expo|react-native-.*|@react-navigation|react-redux|redux|typed-redux-saga|axios))',
  ],
};
