const { defineConfig } = require('eslint/config');
const expo = require('eslint-config-expo/flat');

const ownParts = {
  name: 'react-native',
  importNames: ['Alert', 'Text', 'Button', 'Pressable', 'TouchableOpacity', 'Switch'],
  message:
    'Instead of Alert, which does nothing in a browser, use useConfirm() of ui/dialogs. Instead of Text, use ThemedText of ui/text. ui/controls has buttons, switches, and Touchable for everything else that people press.',
};

const everywhere = [
  {
    selector: 'TSInterfaceDeclaration:not(TSModuleBlock TSInterfaceDeclaration)',
    message: 'Write `type`. Use an interface only to add to the types of a library.',
  },
  {
    selector: ':matches(SpreadElement, JSXSpreadAttribute) > ObjectExpression',
    message: 'Write the properties directly. The compiler finds no misspelt ones in here.',
  },
  {
    selector: 'MemberExpression[object.name="Linking"][property.name="openURL"]',
    message:
      'Use useOpenWebAddress() of ui/toasts, which checks the address: it may come from anybody.',
  },
  {
    selector:
      ':matches(ExpressionStatement > AwaitExpression, UnaryExpression[operator="void"], MemberExpression[property.name="then"]) > CallExpression[callee.name=/^confirm/]',
    message: 'Go on only if the person has said yes: `if (await confirm(…)) …`',
  },
];

/** Only in the client. */
const hidden = {
  selector: 'MemberExpression[object.name="console"][property.name="error"]',
  message: 'Use reportError() of platform/reportError.ts, which gets every error.',
};

/** The React Compiler knows a hook by the hooks that it calls, and `use` doesn't count. */
const unknownToCompiler = {
  selector:
    ':matches(FunctionDeclaration, VariableDeclarator)[id.name=/^use[A-Z]/]:has(CallExpression[callee.name="use"]):has(ReturnStatement :function):not(:has(CallExpression[callee.name=/^use[A-Z]/]))',
  message:
    'Write useContext() instead of use(). Otherwise this hook returns a new function each time, and what gets the function is drawn again.',
};

/** Phones don't have these, and tsconfig.phone.json doesn't notice it. */
const unknownToPhones = [
  {
    selector: 'MemberExpression[property.name="toSorted"]',
    message: "Phones don't have toSorted(). Sort a copy: `[...list].sort()`.",
  },
  {
    selector:
      'MemberExpression[object.name="Intl"]:not([property.name=/^(Collator|DateTimeFormat|NumberFormat)$/])',
    message: 'Phones have only Collator, DateTimeFormat and NumberFormat of Intl.',
  },
];

module.exports = defineConfig([
  {
    ignores: [
      'dist/**',
      'build/**',
      'android/**',
      'public/**',
      '.expo/**',
      'test-results/**',
      '**/*.json',
    ],
  },
  expo,
  {
    rules: {
      'max-lines': ['error', { max: 400, skipBlankLines: true, skipComments: true }],
      'no-console': ['error', { allow: ['warn', 'error', 'info'] }],
      'no-warning-comments': ['error', { terms: ['todo', 'fixme', 'xxx'] }],
      eqeqeq: ['error', 'always', { null: 'ignore' }],
      'import/no-default-export': 'off',
      'import/order': [
        'error',
        {
          groups: [['builtin', 'external'], 'internal', 'parent', 'sibling', 'index'],
          pathGroups: [{ pattern: '@/**', group: 'internal' }],
          alphabetize: { order: 'asc', caseInsensitive: true },
        },
      ],
    },
  },
  {
    files: ['**/*.{ts,tsx}'],
    languageOptions: { parserOptions: { projectService: true } },
    rules: {
      // These rules are slow, since they read every imported file. The compiler finds the same mistakes.
      'import/namespace': 'off',
      'import/export': 'off',
      'import/no-named-as-default': 'off',
      'import/no-named-as-default-member': 'off',
      'no-restricted-syntax': ['error', ...everywhere],
      '@typescript-eslint/no-floating-promises': 'error',
      // `onPress` may return a promise.
      '@typescript-eslint/no-misused-promises': [
        'error',
        { checksVoidReturn: { attributes: false } },
      ],
    },
  },
  {
    files: ['src/**/*.{ts,tsx}'],
    rules: {
      'no-restricted-syntax': [
        'error',
        ...everywhere,
        ...unknownToPhones,
        unknownToCompiler,
        hidden,
      ],
    },
  },
  {
    files: ['src/**/*.{ts,tsx}'],
    // The dialogs that replace the publisher's SDK don't use our design system.
    ignores: ['src/ui/**', 'src/platform/publisher-sdk/**'],
    rules: { 'no-restricted-imports': ['error', { paths: [ownParts] }] },
  },
  {
    // These write to a terminal.
    files: ['scripts/**', 'service/main.ts'],
    rules: { 'no-console': 'off' },
  },
  {
    // Fixtures of Playwright call a function `use`, which is no hook, and may need an empty first argument.
    files: ['e2e/**'],
    rules: { 'react-hooks/rules-of-hooks': 'off', 'no-empty-pattern': 'off' },
  },
  { files: ['jest.setup.js'], languageOptions: { globals: { jest: 'readonly' } } },
  {
    // Tables of data.
    files: [
      'src/i18n/tables/**',
      'src/ui/icons/**',
      'src/ui/theme/**',
      'service/seed/**',
      'service/voices/strangers.ts',
    ],
    rules: { 'max-lines': 'off' },
  },
]);
