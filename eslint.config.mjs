import hooks from 'eslint-plugin-react-hooks';
import tseslint from 'typescript-eslint';
import { engineOfPhones } from './scripts/lint/engineOfPhones.mjs';
import { gatewayImports } from './scripts/lint/gatewayImports.mjs';
import { importLayers } from './scripts/lint/importLayers.mjs';
import { lightStart } from './scripts/lint/lightStart.mjs';
import { uniqueExports } from './scripts/lint/uniqueExports.mjs';

export default tseslint.config(
  {
    ignores: [
      'build/',
      'android/',
      'ios/',
      '.expo/',
      'app/VyComponent/common/images/',
      'app/app-components/icons/',
    ],
  },
  ...tseslint.configs.recommendedTypeChecked,
  {
    languageOptions: { parserOptions: { projectService: true, tsconfigRootDir: import.meta.dirname } },
    rules: {
      '@typescript-eslint/consistent-type-imports': 'error',
      '@typescript-eslint/no-misused-promises': ['error', { checksVoidReturn: false }],
      '@typescript-eslint/no-unused-vars': ['error', { argsIgnorePattern: '^_' }],
      // It also reports functions of plain tables, and methods that MobX binds (`autoBind`). Most methods of
      // `app/stores/` aren't bound: call them on their store.
      '@typescript-eslint/unbound-method': 'off',
      '@typescript-eslint/no-require-imports': ['error', { allow: ['\\.(svg|png|html)$'] }],
      '@typescript-eslint/switch-exhaustiveness-check': [
        'error',
        { considerDefaultExhaustiveForUnions: true },
      ],
      'max-lines': ['warn', { max: 400, skipBlankLines: true, skipComments: true }],
      'no-restricted-syntax': [
        'error',
        {
          selector:
            ':matches(ObjectExpression > SpreadElement > ObjectExpression, ArrayExpression > SpreadElement > ArrayExpression)',
          message: 'What is written out here needs no spreading',
        },
      ],
      eqeqeq: ['error', 'always', { null: 'ignore' }],
      'no-console': 'error',
    },
  },
  {
    files: ['**/*.{ts,tsx}'],
    plugins: { 'react-hooks': hooks },
    rules: { 'react-hooks/rules-of-hooks': 'error', 'react-hooks/exhaustive-deps': 'error' },
  },
  { files: ['scripts/**', 'gateway/**', 'e2e/**', 'phones/**'], rules: { 'no-console': 'off' } },
  {
    files: ['app/{kit,modules,pages}/**'],
    ignores: ['**/gallery/**'],
    rules: { '@typescript-eslint/no-deprecated': 'error' },
  },
  {
    files: ['**/*.{js,mjs,cjs}'],
    extends: [tseslint.configs.disableTypeChecked],
    rules: { '@typescript-eslint/no-require-imports': 'off' },
  },
  {
    files: ['app/**/*.{ts,tsx}'],
    ignores: ['**/*.test.{ts,tsx}'],
    plugins: {
      own: {
        rules: {
          'engine-of-phones': engineOfPhones,
          'import-layers': importLayers,
          'light-start': lightStart,
          'unique-exports': uniqueExports,
        },
      },
    },
    rules: {
      'own/engine-of-phones': 'error',
      'own/import-layers': 'error',
      'own/light-start': 'error',
      'own/unique-exports': 'error',
    },
  },
  {
    files: ['gateway/**/*.ts'],
    ignores: ['**/*.test.ts'],
    plugins: {
      own: {
        rules: {
          'gateway-imports': gatewayImports,
          'unique-exports': uniqueExports,
        },
      },
    },
    rules: { 'own/gateway-imports': 'error', 'own/unique-exports': 'error' },
  },
);
