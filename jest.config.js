// Four kinds of tests: plain logic in Node, components (*.test.tsx) under React Native's preset, the whole app with the
// code that only phones run (phones/), and the built app in a browser (e2e/), which `npm test` runs after a build.

// The tests expect times as a device in this time zone shows them.
process.env.TZ = 'UTC';

const alias = {'^#/(.*)$': '<rootDir>/src/$1'};
const ignored = ['/node_modules/', '<rootDir>/dist/'];

// These packages are published as code for bundlers, which Jest has to compile.
const compiled = [
  '(jest-)?react-native|@react-native|expo|@expo|@bugsnag|@preeternal|d3-|internmap|entities',
  'htmlparser2|dom|react-redux|redux|@redux-saga',
].join('|');
const untouched = `/node_modules/(?!(${compiled}))`;

// Modern syntax is kept, so that functions in a test can also run in the browser's page.
const transformForBrowser = {
  '\\.[jt]sx?$': ['babel-jest', {caller: {name: 'metro', bundler: 'metro', platform: 'web'}}],
};

const likePhone = '<rootDir>/phones/likeHermes.js';

const phone = (os) => ({
  displayName: 'phones',
  preset: `jest-expo/${os}`,
  testMatch: ['<rootDir>/phones/**/*.test.{ts,tsx}'],
  setupFiles: [likePhone, '<rootDir>/phones/nativeModules.ts'],
  // Compiled as for phones, including the React compiler.
  transform: {
    '\\.m?[jt]sx?$': [
      'babel-jest',
      {caller: {name: 'metro', bundler: 'jest', platform: os, supportsReactCompiler: true}},
    ],
  },
  moduleNameMapper: {
    ...alias,
    // Jest would load the browser's file, which the package's `exports` name; Metro prefers the one for the platform.
    '^(@react-native-firebase/app/dist/module/internal/nativeModule)$': `<rootDir>/node_modules/$1.${os}.js`,
  },
  transformIgnorePatterns: [
    untouched,
    '/node_modules/react-native-reanimated/plugin/',
    '/node_modules/@react-native/babel-preset/',
  ],
});

module.exports = {
  projects: [
    {
      displayName: 'logic',
      testEnvironment: 'node',
      testMatch: ['<rootDir>/{src,demo-site,scripts}/**/*.test.ts'],
      testPathIgnorePatterns: ignored,
      moduleNameMapper: alias,
      setupFiles: [likePhone],
      // The platform layer's files for browsers run in Node, too.
      moduleFileExtensions: ['web.ts', 'web.tsx', 'ts', 'tsx', 'js', 'jsx', 'json'],
      transform: transformForBrowser,
      transformIgnorePatterns: [untouched],
    },
    {
      displayName: 'components',
      preset: 'jest-expo/web',
      testMatch: ['<rootDir>/src/**/*.test.tsx'],
      testPathIgnorePatterns: ignored,
      setupFiles: [likePhone],
      moduleNameMapper: alias,
    },
    phone('android'),
    phone('ios'),
    {
      displayName: 'browser',
      testEnvironment: 'node',
      testMatch: ['<rootDir>/e2e/**/*.test.ts'],
      setupFilesAfterEnv: ['<rootDir>/e2e/timeLimit.ts'],
      moduleNameMapper: alias,
      transform: transformForBrowser,
    },
  ],
};
