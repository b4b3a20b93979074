import { existsSync, readdirSync } from 'node:fs';
import hooks from 'eslint-plugin-react-hooks';
import tseslint from 'typescript-eslint';

/** Top layer first. A folder may import from its own layer and from those below it. */
const LAYERS = [
  ['navigation', 'pages', 'modules'],
  ['modules/component'],
  ['app-components', 'form', 'VyComponent'],
  ['stores', 'api', 'services'],
  ['platform', 'config'],
];

const PAGES = 'modules/merchantInformation/pages';
const folders = path =>
  existsSync(`app/${path}`)
    ? readdirSync(`app/${path}`, { withFileTypes: true })
        .filter(entry => entry.isDirectory())
        .map(entry => `${path}/${entry.name}`)
    : [];
const features = [...folders('modules'), ...folders(PAGES)].filter(
  path => path !== 'modules/component' && path !== 'modules/merchantInformation',
);

const forbid = (files, ignores, folders, message) => ({
  files,
  ignores,
  rules: {
    '@typescript-eslint/no-restricted-imports': [
      'error',
      {
        patterns: [
          { regex: `^(@/|(\\.\\./)+)(${folders.join('|')})(/|$)`, message },
          { regex: '^(\\.\\./){4,}', message: 'Use @/… to reach another folder of the app.' },
        ],
      },
    ],
  },
});

const layers = LAYERS.slice(1).map((layer, index) => {
  const above = LAYERS.slice(0, index + 1).flat();
  // modules/component lives inside modules, so a lower layer is kept out of modules as a whole.
  const folders = layer.includes('modules/component')
    ? ['navigation', 'pages', 'modules/(?!component(/|$))[^/]+']
    : above;
  return forbid(
    layer.map(folder => `app/${folder}/**/*.{ts,tsx}`),
    ['**/*.test.{ts,tsx}'],
    folders,
    'Imports point down the layers, never up. See ARCHITECTURE.md.',
  );
});

const apart = features.map(feature => {
  const others = features.filter(
    other => other !== feature && !other.startsWith(`${feature}/`) && !feature.startsWith(`${other}/`),
  );
  return forbid(
    [`app/${feature}/**/*.{ts,tsx}`],
    ['**/*.test.{ts,tsx}'],
    ['navigation', ...others],
    'A feature does not reach into another one. What two features share moves down to modules/component.',
  );
});

export default tseslint.config(
  {
    ignores: [
      'build/',
      'android/',
      'ios/',
      '.expo/',
      'app/VyComponent/common/images/images.ts',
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
      // Stores bind their actions and plain function tables have no this.
      '@typescript-eslint/unbound-method': 'off',
      '@typescript-eslint/no-require-imports': ['error', { allow: ['\\.(svg|png|html)$'] }],
      '@typescript-eslint/switch-exhaustiveness-check': [
        'error',
        { considerDefaultExhaustiveForUnions: true },
      ],
      'max-lines': ['warn', { max: 400, skipBlankLines: true, skipComments: true }],
      eqeqeq: ['error', 'always', { null: 'ignore' }],
      'no-console': 'error',
    },
  },
  {
    files: ['**/*.{ts,tsx}'],
    plugins: { 'react-hooks': hooks },
    rules: { 'react-hooks/rules-of-hooks': 'error', 'react-hooks/exhaustive-deps': 'error' },
  },
  { files: ['scripts/**', 'gateway/**', 'e2e/**'], rules: { 'no-console': 'off' } },
  {
    files: ['**/*.{js,mjs,cjs}'],
    extends: [tseslint.configs.disableTypeChecked],
    rules: { '@typescript-eslint/no-require-imports': 'off' },
  },
  ...layers,
  ...apart,
);
