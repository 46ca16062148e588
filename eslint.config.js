const {defineConfig} = require('eslint/config');
const expo = require('eslint-config-expo/flat');

// Imports point one way: each layer sees only the layers before it.
const layers = [
  {name: 'platform', folders: ['platform', 'translations']},
  {name: 'icons', folders: ['icons']},
  {name: 'core', folders: ['core']},
  {name: 'kit', folders: ['ui-kit']},
  {name: 'modules', folders: ['modules']},
  {name: 'shell', folders: ['shell', 'kit-page']},
];
const src = (folder) => `./src/${folder}`;
const zones = layers.slice(0, -1).map((layer, i) => ({
  target: layer.folders.map(src),
  from: layers.slice(i + 1).flatMap((later) => later.folders.map(src)),
  message: `${layer.name} may not import from a later layer (see docs/architecture.md).`,
}));
zones.push({
  target: './src/!(testing|kit-page)/**/!(*.test).{ts,tsx}',
  from: './src/testing',
  message: 'Only tests and the kit page may import from here.',
});

// These exist in browsers only, but the type check accepts them everywhere.
const browserGlobals = [
  'window',
  'document',
  'navigator',
  'location',
  'history',
  'localStorage',
  'sessionStorage',
  'indexedDB',
  'getComputedStyle',
  'matchMedia',
  'Image',
  'Element',
  'HTMLElement',
  'CustomEvent',
  'DOMParser',
  'ResizeObserver',
  'MutationObserver',
  'IntersectionObserver',
];

module.exports = defineConfig([
  {ignores: ['dist/**', 'android/**', 'ios/**', 'node_modules/**']},
  expo,
  {files: ['*.js'], languageOptions: {globals: {__dirname: 'readonly'}}},
  {
    settings: {'import/resolver': {typescript: {project: './tsconfig.json'}}},
    rules: {
      // Code that two files need from each other belongs in a third one, which both import.
      'import/no-cycle': ['error', {maxDepth: 6}],
      'import/no-restricted-paths': ['error', {basePath: __dirname, zones}],
      // The browser's build reads each export only once (scripts/exportApp.mjs).
      'import/no-mutable-exports': 'error',
      // The React compiler silently skips components that these rules report, so that all their children re-render.
      'react-hooks/todo': 'error',
      'react-hooks/hooks': 'error',
      'react-hooks/invariant': 'error',
      // Packages, then the app's own files by their path in `src`, then neighbours. `eslint --fix` sorts them.
      'import/order': [
        'error',
        {
          groups: [['builtin', 'external'], 'internal', 'parent'],
          pathGroups: [
            {pattern: '#/**', group: 'internal'},
            {pattern: './**', group: 'parent', position: 'after'},
          ],
          pathGroupsExcludedImportTypes: [],
          distinctGroup: false,
          'newlines-between': 'always',
          alphabetize: {order: 'asc', caseInsensitive: true},
        },
      ],
      '@typescript-eslint/no-explicit-any': 'off',
    },
  },
  {
    // `RootState` and `AppConfigSections` are empty until the modules add their parts.
    files: ['**/*.ts', '**/*.tsx'],
    languageOptions: {parserOptions: {projectService: true}},
    rules: {
      '@typescript-eslint/no-empty-object-type': ['error', {allowInterfaces: 'always'}],
      // The failure of a promise that nothing waits for is lost. `void` marks those that can't fail or may be lost.
      '@typescript-eslint/no-floating-promises': 'error',
    },
  },
  {
    files: ['src/**/*.{ts,tsx}'],
    ignores: ['**/*.web.{ts,tsx}', '**/*.test.{ts,tsx}', '**/{L,l}eaflet*'],
    rules: {
      'no-restricted-globals': [
        'error',
        ...browserGlobals.map((name) => ({name, message: 'Phones lack it. It belongs in a *.web file.'})),
      ],
    },
  },
  {
    // `usePhone` registers `beforeEach` and `afterEach`; it isn't a React hook.
    files: ['e2e/**/*.ts'],
    rules: {'react-hooks/rules-of-hooks': 'off'},
  },
  {
    files: ['src/modules/**/*.{ts,tsx}'],
    rules: {
      'no-restricted-imports': [
        'error',
        {
          patterns: [
            {
              regex: '^(#/modules/|(\\.\\./)+)\\w+/(screens|components|workers?|api)(/|$)',
              message: "Workers, requests, screens and components are their module's own (see docs/architecture.md).",
            },
          ],
        },
      ],
    },
  },
]);
