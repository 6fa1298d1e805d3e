import js from '@eslint/js';
import { createTypeScriptImportResolver } from 'eslint-import-resolver-typescript';
import importX from 'eslint-plugin-import-x';
import reactHooks from 'eslint-plugin-react-hooks';
import { defineConfig, globalIgnores } from 'eslint/config';
import globals from 'globals';
import tseslint from 'typescript-eslint';
import { browsers } from './tools/lint-browsers.mjs';
import { rooms } from './tools/lint-rooms.mjs';

const SIDES =
  '^(left|right|(margin|padding)(Left|Right)|border(Left|Right)(Width|Color)|border(Top|Bottom)(Left|Right)Radius)$';

const DEVICES_CLOCK =
  '/^([gs]et(FullYear|Month|Date|Day|Hours|Minutes|Seconds)|getTimezoneOffset|toLocale(Date|Time)String|to(Date|Time)String)$/';

const promises = {
  '@typescript-eslint/no-floating-promises': 'error',
  '@typescript-eslint/no-misused-promises': ['error', { checksVoidReturn: { attributes: false } }],
};

const OWN_TEXTS = {
  name: 'react-native',
  importNames: ['Text', 'TextInput'],
  message: 'Use the kit: CustomText, CustomTextInput.',
};
const DEVICE = {
  name: 'react-native',
  importNames: ['I18nManager', 'BackHandler', 'Alert', 'Keyboard', 'Linking', 'Share', 'Vibration'],
  message: 'Differs or does nothing in a browser. Use the service in src/platform.',
};
const OWN_CONTROLS = {
  name: 'react-native',
  importNames: ['FlatList', 'Modal', 'Pressable', 'RefreshControl', 'SectionList'],
  message: 'Use the kit: FlatList, Modal, Press, RefreshControl.',
};
const GESTURES = {
  name: 'react-native',
  importNames: ['PanResponder'],
  message: 'Gestures belong to the kit, so that phones can get native ones behind it.',
};
const INSIDE_THE_KIT = {
  group: ['@/components/*'],
  message: "Import from '@/components', and add what is missing to its index.",
};

export default defineConfig(
  globalIgnores(['dist/', 'android/', 'ios/', 'test-results/', '**/*.d.ts']),
  {
    extends: [js.configs.recommended, tseslint.configs.recommended],
    languageOptions: { globals: { ...globals.browser, ...globals.jest, ...globals.node } },
    linterOptions: { reportUnusedDisableDirectives: 'error' },
    plugins: { 'import-x': importX },
    rules: {
      eqeqeq: ['error', 'always', { null: 'ignore' }],
      'import-x/no-duplicates': 'error',
      'no-console': 'error',
      'no-var': 'error',
      'no-empty-pattern': ['error', { allowObjectPatternsAsParameters: true }], // Playwright asks for `{}`
      '@typescript-eslint/no-require-imports': 'off',
      '@typescript-eslint/no-unused-vars': [
        'error',
        { argsIgnorePattern: '^_', varsIgnorePattern: '^_', ignoreRestSiblings: true },
      ],
    },
  },
  {
    files: ['bank/**', 'phones/standins/**', 'tools/**'],
    rules: { 'no-console': 'off' },
  },
  {
    files: ['src/**/*.{ts,tsx}', 'gallery/*.{ts,tsx}', 'index.ts'],
    languageOptions: { parserOptions: { projectService: true } },
    plugins: { app: { rules: { browsers, rooms } }, 'react-hooks': reactHooks },
    settings: {
      'import-x/resolver-next': [createTypeScriptImportResolver({ project: './tsconfig.json' })],
      'import-x/parsers': { '@typescript-eslint/parser': ['.ts', '.tsx'] },
      'import-x/extensions': ['.ts', '.tsx'],
      'import-x/ignore': ['node_modules'],
    },
    rules: {
      ...promises,
      'app/browsers': 'error',
      'app/rooms': 'error',
      'import-x/no-cycle': 'error',
      'react-hooks/rules-of-hooks': 'error',
      'react-hooks/exhaustive-deps': 'error',
      'no-restricted-syntax': [
        'error',
        {
          selector: `ObjectExpression > Property[key.name=/${SIDES}/]`,
          message: 'Browsers do not mirror left and right. Use start and end.',
        },
        {
          selector: `CallExpression > MemberExpression.callee[property.name=${DEVICES_CLOCK}]`,
          message: "The device's clock may show another day than the bank's. Use core/util/dates.",
        },
        {
          selector: 'Property CallExpression[callee.name="moneyOrder"] TSTypeReference[typeName.name="ReceiptRecord"]',
          message: 'Any record would pass for a receipt. Use receiptOrder.',
        },
      ],
    },
  },
  {
    files: ['src/**/*.{ts,tsx}'],
    ignores: ['src/platform/**'],
    rules: { 'no-restricted-imports': ['error', { paths: [OWN_TEXTS, DEVICE] }] },
  },
  {
    files: ['src/shell/**/*.{ts,tsx}'],
    rules: { 'no-restricted-imports': ['error', { paths: [OWN_TEXTS, DEVICE, OWN_CONTROLS] }] },
  },
  {
    files: ['src/features/**/*.{ts,tsx}'],
    rules: {
      'no-restricted-imports': [
        'error',
        { paths: [OWN_TEXTS, DEVICE, OWN_CONTROLS, GESTURES], patterns: [INSIDE_THE_KIT] },
      ],
    },
  },
  {
    files: ['src/components/text/**', 'src/components/input/**'],
    rules: { 'no-restricted-imports': ['error', { paths: [DEVICE] }] },
  },
  {
    files: ['bank/**/*.ts', 'e2e/**/*.ts'],
    languageOptions: { parserOptions: { project: './tsconfig.node.json' } },
    rules: promises,
  },
  {
    files: ['phones/**/*.{ts,tsx}'],
    languageOptions: { parserOptions: { project: './phones/tsconfig.json' } },
    rules: promises,
  },
);
