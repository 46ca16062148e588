// Three kinds of tests: plain logic in Node, components (*.test.tsx) under React Native's preset, and the built app
// in a browser (e2e/), which `npm test` runs after a build.
const alias = {'^#/(.*)$': '<rootDir>/src/$1'};
const ignored = ['/node_modules/', '<rootDir>/dist/'];

module.exports = {
  projects: [
    {
      displayName: 'logic',
      testEnvironment: 'node',
      testMatch: ['<rootDir>/{src,demo-site,scripts}/**/*.test.ts'],
      testPathIgnorePatterns: ignored,
      moduleNameMapper: alias,
      // Browser bodies of the platform layer are plain enough to run in Node.
      moduleFileExtensions: ['web.ts', 'web.tsx', 'ts', 'tsx', 'js', 'jsx', 'json'],
      transform: {'\\.[jt]sx?$': ['babel-jest', {caller: {name: 'metro', bundler: 'metro', platform: 'web'}}]},
      transformIgnorePatterns: [
        'node_modules/(?!((jest-)?react-native|@react-native|expo|@expo|@noble|idb-keyval|d3-.*|internmap|react-native-.*)/)',
      ],
    },
    {
      displayName: 'components',
      preset: 'jest-expo/web',
      testMatch: ['<rootDir>/src/**/*.test.tsx'],
      testPathIgnorePatterns: ignored,
      moduleNameMapper: alias,
    },
    {
      displayName: 'browser',
      testEnvironment: 'node',
      testMatch: ['<rootDir>/e2e/**/*.test.ts'],
      moduleNameMapper: alias,
      transform: {'\\.[jt]sx?$': 'babel-jest'},
    },
  ],
};
