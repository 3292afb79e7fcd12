/*
 * Sets the lint rules that keep the app's layers apart and hold the code to one way of doing each
 * thing. Two helpers build entries about imports, the constants hold messages and syntax patterns,
 * and the export puts them all in order. Where several entries set the same rule for a file, the
 * last one that brings options replaces the earlier options whole; lists are not merged. An entry
 * that wants to keep part of a list therefore has to name it again.
 */
import { createTypeScriptImportResolver } from 'eslint-import-resolver-typescript';
import importX from 'eslint-plugin-import-x';
import reactHooks from 'eslint-plugin-react-hooks';
import tseslint from 'typescript-eslint';

/** Folders that a layer may not import from, with the sentence that says why. */
const layer = (files, forbidden, message) => ({
  files,
  ignores: ['**/*.test.ts', '**/*.test.tsx', 'src/theme/testTheme.ts'],
  rules: {
    'no-restricted-imports': [
      'error',
      {
        paths: [
          {
            name: 'react-native',
            importNames: ['Text', 'Alert', 'RefreshControl', 'Linking', 'ToastAndroid'],
            message:
              'Take Text from @/ui, the others from @/platform: they behave alike on phones and in browsers.',
          },
        ],
        patterns: [{ group: forbidden, message }],
      },
    ],
  },
});

/** A folder that takes nothing from `from` but the exceptions, however the import is spelt. */
const standsAlone = (folder, from, except, message) => ({
  files: [`${folder}/**/*.{ts,tsx}`],
  ignores: ['**/*.test.ts', '**/*.test.tsx'],
  rules: {
    'import-x/no-restricted-paths': [
      'error',
      { basePath: import.meta.dirname, zones: [{ target: folder, from, except, message }] },
    ],
  },
});

/**
 * Used by two rules, since neither sees both spellings: `no-restricted-properties` finds
 * `Animated.FlatList` in an expression, while `<Animated.FlatList>` is a node of its own kind in
 * JSX and needs the syntax pattern.
 */
const noLists = 'In browsers Animated has no lists: take AnimatedFlatList from @/platform.';
/**
 * The rule on properties covers `Animated.spring(…)` and also `const { spring } = Animated`.
 */
const ownSpring =
  'Take spring from @/ui/animationDriver: it heeds the wish for less motion, on each phone alike.';
/**
 * Two patterns carry this message, because `theme('FONT_FAMILY_…')` holds a Literal and a name put
 * together in backticks holds a TemplateElement. The two strings mapped for them end inside an
 * open bracket, which the shared rest of the selector closes. Only a direct argument of `theme`
 * matches, not a name that was put in a variable before.
 */
const wholeText = 'Take the whole text: theme.text(name), or theme.textOver(style, name).';

/**
 * Refuses the import of `redux-saga/effects` and every plain `yield`, also in generators that are
 * no sagas. The files that wrap the effects have the rule turned off further down.
 */
const ownEffects = 'Take typed effects from @/core/state/workers/effects, with `yield*`.';

const ownSelectors = 'Only selectors know which kind a slice is: make one with fieldsOf.';
/**
 * Gives two patterns, one for each way to reach a slice: `state.routerReducer.get('route')` has
 * the slice's name in `callee.object.property.name`, a destructured `routerReducer.get('route')`
 * in `callee.object.name`. Only `get` and `getIn` match, on names that end in `Reducer`. They stay
 * out of `refused` because state folders and browser tests, which may read slices directly, take
 * that list alone.
 */
const ofOlderSlice = ['callee.object.property.name', 'callee.object.name'].map(name => ({
  selector: `CallExpression[callee.property.name=/^get(In)?$/][${name}=/Reducer$/]`,
  message: ownSelectors,
}));

/** One way to do each thing: the others, as patterns of the code, with the sentence that names ours. */
const refused = [
  { selector: 'JSXMemberExpression[object.name=Animated][property.name=/List$/]', message: noLists },
  {
    selector: 'JSXOpeningElement[name.name=TextInput] > JSXAttribute[name.name=allowFontScaling]',
    message: 'Fields grow with the letters that the guest has chosen in the system.',
  },
  { selector: 'ImportDeclaration[source.value="redux-saga/effects"]', message: ownEffects },
  { selector: 'YieldExpression[delegate=false]', message: ownEffects },
  ...['Literal[value', 'TemplateLiteral > TemplateElement[value.raw'].map(key => ({
    selector: `CallExpression[callee.name=theme] > ${key}=/^FONT_(FAMILY|WEIGHT)_/]`,
    message: wholeText,
  })),
];

export default tseslint.config(
  { ignores: ['dist/', 'node_modules/', 'android/', 'ios/', '.cache/', '.expo/', '**/*.js'] },
  ...tseslint.configs.recommended,
  {
    files: ['**/*.ts', '**/*.tsx'],
    plugins: { 'import-x': importX, 'react-hooks': reactHooks },
    languageOptions: { parserOptions: { projectService: true } },
    settings: { 'import-x/resolver-next': [createTypeScriptImportResolver({ project: './tsconfig.json' })] },
    rules: {
      'react-hooks/rules-of-hooks': 'error',
      'react-hooks/exhaustive-deps': 'error',
      // Slices, actions and pages add themselves to interfaces that begin empty.
      '@typescript-eslint/no-empty-object-type': ['error', { allowInterfaces: 'always' }],
      'no-restricted-properties': [
        'error',
        ...['FlatList', 'SectionList'].map(property => ({ object: 'Animated', property, message: noLists })),
        { object: 'Animated', property: 'spring', message: ownSpring },
      ],
      'no-restricted-syntax': ['error', ...refused, ...ofOlderSlice],
      'import-x/order': [
        'error',
        {
          groups: [['builtin', 'external'], 'internal', ['parent', 'sibling', 'index']],
          pathGroups: [{ pattern: '@{/,assets/,brands/,texts/}**', group: 'internal' }],
          alphabetize: { order: 'asc', caseInsensitive: true },
          'newlines-between': 'never',
        },
      ],
      '@typescript-eslint/no-floating-promises': [
        'error',
        {
          allowForKnownSafeCalls: [
            { from: 'package', name: ['it', 'test', 'describe'], package: 'node:test' },
          ],
        },
      ],
      '@typescript-eslint/switch-exhaustiveness-check': [
        'error',
        { considerDefaultExhaustiveForUnions: true },
      ],
      '@typescript-eslint/no-unused-vars': ['error', { argsIgnorePattern: '^_', varsIgnorePattern: '^_' }],
      '@typescript-eslint/consistent-type-imports': ['error', { disallowTypeAnnotations: false }],
      '@typescript-eslint/no-require-imports': ['error', { allow: ['\\.(ttf|png|jpg|webp)$'] }],
    },
  },
  layer(['src/features/**'], ['@/app/*', '**/app/**'], 'Nothing imports the composition root.'),
  layer(
    ['src/core/**', 'src/api/**', 'src/theme/**'],
    ['@/app/*', '@/features/*', '@brands/*'],
    'This layer knows no feature and no brand.',
  ),
  layer(['src/ui/**'], ['@/app/*', '@/features/*', '@brands/*'], 'The kit knows no feature and no brand.'),
  {
    // A browser test reads the state inside the page, where no selector is.
    files: ['src/**/state/**', 'e2e/**'],
    rules: { 'no-restricted-syntax': ['error', ...refused] },
  },
  {
    files: [
      'src/core/state/workers/{effects,watch}.ts',
      'e2e/bench/floor/**',
      '**/*.test.ts',
      '**/*.test.tsx',
    ],
    rules: { 'no-restricted-syntax': 'off' },
  },
  { files: ['src/ui/Text.tsx'], rules: { 'no-restricted-imports': 'off' } },
  {
    files: ['src/platform/**'],
    rules: { 'no-restricted-imports': ['error', { patterns: ['@brands/*', '@texts/*'] }] },
  },
  standsAlone('src/platform', 'src', ['platform'], 'The platform is the lowest floor: see appFacts.'),
  standsAlone(
    'src/features/dataSource',
    'src/features',
    ['dataSource'],
    'Features build on the data source, not it on them.',
  ),
  ...['orders', 'payments', 'seats'].map(feature =>
    standsAlone(`src/features/${feature}`, 'src/features/cart', [], 'The cart builds on this feature.'),
  ),
  {
    files: ['**/*.test.ts', '**/*.test.tsx', 'jest.setup.js'],
    rules: { '@typescript-eslint/no-require-imports': 'off' },
  },
);
