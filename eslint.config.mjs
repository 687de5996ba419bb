import hooks from 'eslint-plugin-react-hooks';
import sorted from 'eslint-plugin-simple-import-sort';
import tseslint from 'typescript-eslint';

import { sentFromState } from './tools/lint/sentFromState.mjs';

/** Modules that may only be used through the app's own ones. */
const restricted = {
  // The library draws nothing until the root has shown a first toast.
  toast: {
    name: 'react-native-toast-message',
    message: 'Use AppGlobals.showToast.',
    allowTypeImports: true,
  },
  // The phone may stand in any time zone.
  dates: { group: ['dayjs', 'dayjs/*'], message: 'Use @/utils/dates.' },
  // For the feature's own screens: tests and the mock back end import it by its full path.
  unusedRequests: { regex: '^\\..*/unusedRequests$', message: 'Move the request to requests.ts.' },
  statusBar: {
    name: 'react-native',
    importNames: ['StatusBar'],
    message: 'Use useStatusBar: iPhones ask the screen in front.',
  },
  modal: {
    name: 'react-native',
    importNames: ['Modal'],
    message: 'Use BottomSheet or ModalLayer: two of these at once fail on iOS.',
  },
};

/** `{ ...{ name, size } }`: what is spread isn't checked against the type. */
const packed = {
  selector: 'ObjectExpression > SpreadElement > ObjectExpression, JSXSpreadAttribute > ObjectExpression',
  message: 'List the fields themselves: packed like this, a misspelt one goes unnoticed.',
};

/** If a worker swallows an error, a form takes its input for saved. */
const swallowed = {
  selector: ':function[generator=true] CatchClause:not(:has(ThrowStatement))',
  message:
    'Throw it again: a worker that keeps its failure to itself counts as done. `optional` reads what can be missing.',
};

/** Its label is all that a screen reader and the message about a wrong number have. */
const unnamed = {
  selector: "JSXOpeningElement[name.name='NumberField'] > JSXAttribute[name.name='label'][value.value='']",
  message: 'Name the number; with `inLine` its label is only spoken.',
};

const ofAnyZone = {
  selector:
    "NewExpression[callee.name='Date'], MemberExpression[property.name=/^toLocale.*(Date|Time)String$/]",
  message: "It shows the phone's own time zone: use @/utils/dates.",
};

const turnedBack = {
  selector:
    "JSXOpeningElement[name.name='TouchableOpacity']:has(JSXAttribute[name.name=/^aria-(checked|expanded)$/])",
  message: 'Use Toggle: many people tap twice, and the second tap would turn it back.',
};

const bareSwitch = {
  selector: "JSXOpeningElement[name.name='Switch']:not(:has(JSXSpreadAttribute))",
  message: 'Use AppSwitch: many people tap twice, and the second tap would set it back.',
};

const bareInput = {
  selector: "JSXOpeningElement[name.name='TextInput']:not(:has(JSXAttribute[name.name='secureTextEntry']))",
  message: 'Use PlainInput: in a sheet, every letter typed would move the cursor to the end.',
};

export default tseslint.config(
  {
    ignores: [
      'dist/**',
      'node_modules/**',
      '.expo/**',
      'android/**',
      'ios/**',
      '.cache/**',
      'test-results/**',
    ],
  },
  ...tseslint.configs.recommended,
  {
    files: ['**/*.{ts,tsx}'],
    plugins: { 'react-hooks': hooks, sorted, forms: { rules: { 'sent-from-state': sentFromState } } },
    rules: {
      // Packages, the app's own, this folder's.
      'sorted/imports': ['error', { groups: [['^\\u0000', '^@?\\w'], ['^@/'], ['^\\.']] }],
      'forms/sent-from-state': 'error',
      'react-hooks/rules-of-hooks': 'error',
      'react-hooks/exhaustive-deps': 'warn',
      // Slices, actions and routes of a feature join the app-wide types by declaration merging.
      '@typescript-eslint/no-namespace': ['error', { allowDeclarations: true }],
      '@typescript-eslint/no-empty-object-type': 'off',
      '@typescript-eslint/no-explicit-any': 'off',
      '@typescript-eslint/no-require-imports': 'off',
      '@typescript-eslint/no-unused-vars': ['error', { argsIgnorePattern: '^_', ignoreRestSiblings: true }],
      '@typescript-eslint/no-restricted-imports': [
        'error',
        {
          paths: [restricted.toast, restricted.modal, restricted.statusBar],
          patterns: [restricted.dates, restricted.unusedRequests],
        },
      ],
      eqeqeq: ['error', 'always', { null: 'ignore' }],
      'no-restricted-syntax': ['error', packed],
    },
  },
  {
    files: ['app/components/root/*'],
    rules: {
      '@typescript-eslint/no-restricted-imports': [
        'error',
        { paths: [restricted.modal, restricted.statusBar], patterns: [restricted.dates] },
      ],
    },
  },
  {
    files: ['app/utils/*'],
    rules: { '@typescript-eslint/no-restricted-imports': 'off' },
  },
  {
    files: ['app/**/*.{ts,tsx}'],
    ignores: ['app/utils/*', 'app/platform/**', '**/*.test.ts'],
    rules: { 'no-restricted-syntax': ['error', packed, ofAnyZone] },
  },
  {
    // The wrappers in `app/store` may swallow errors, as they record them.
    files: ['app/{components,features}/**/*.{ts,tsx}'],
    ignores: ['**/*.test.ts'],
    rules: {
      'no-restricted-syntax': [
        'error',
        packed,
        ofAnyZone,
        swallowed,
        turnedBack,
        unnamed,
        bareSwitch,
        bareInput,
      ],
    },
  },
  {
    files: ['app/platform/**/*.{ts,tsx}'],
    languageOptions: { parserOptions: { projectService: true } },
    // Finds calls that have become asynchronous with an update of their library: they still compile, but the
    // code after them runs too early.
    rules: { '@typescript-eslint/no-floating-promises': 'error' },
  },
  {
    files: ['**/*.js'],
    languageOptions: { sourceType: 'commonjs' },
    rules: { '@typescript-eslint/no-require-imports': 'off' },
  },
);
