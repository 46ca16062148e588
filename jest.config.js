// Four kinds of tests: plain logic in Node, components (*.test.tsx) under React Native's preset, the whole app with the
// code that only phones run (phones/), and the built app in a browser (e2e/), which `npm test` runs after a build.
const alias = {'^#/(.*)$': '<rootDir>/src/$1'};
const ignored = ['/node_modules/', '<rootDir>/dist/'];

// What these packages publish is written for bundlers.
const compiled = [
  '(jest-)?react-native|@react-native|expo|@expo|@bugsnag|@preeternal|d3-|internmap|entities',
  'htmlparser2|dom|react-redux|redux|@redux-saga',
].join('|');
const untouched = `/node_modules/(?!(${compiled}))`;

// Today's JavaScript stays as it is written. So a test's function can run in the browser's page, too.
const transformForBrowser = {
  '\\.[jt]sx?$': ['babel-jest', {caller: {name: 'metro', bundler: 'metro', platform: 'web'}}],
};

const likePhone = '<rootDir>/phones/likeHermes.js';

const phone = (os) => ({
  displayName: 'phones',
  preset: `jest-expo/${os}`,
  testMatch: ['<rootDir>/phones/**/*.test.{ts,tsx}'],
  setupFiles: [likePhone, '<rootDir>/phones/nativeModules.ts'],
  // As it runs on phones: with the work of React's compiler, too.
  transform: {
    '\\.m?[jt]sx?$': [
      'babel-jest',
      {caller: {name: 'metro', bundler: 'jest', platform: os, supportsReactCompiler: true}},
    ],
  },
  moduleNameMapper: {
    ...alias,
    // Jest takes the file that the package names, which is the browser's; the phones' bundler looks for the phone's.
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
      // Browser bodies of the platform layer are plain enough to run in Node.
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
