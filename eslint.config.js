/**
 * Builds the lint rules for the app, its scripts and its browser tests, above all those on who may
 * import what. Two mechanisms share that work: path zones keep folders of the source apart, and
 * restricted imports keep packages and aliases out of certain folders. The zones are computed from
 * the layer list and from the folders found on disk when the configuration loads, so a new feature
 * or console page is covered without an edit here.
 */
const { readdirSync } = require('node:fs');

const expo = require('eslint-config-expo/flat');
const { defineConfig } = require('eslint/config');
const typescript = require('typescript-eslint');

/** Highest first. A layer imports only from itself and from those after it. */
const LAYERS = [
  'app',
  'shell',
  'admin',
  'features',
  'widgets',
  'domain',
  'design-system',
  'core',
  'dictionary',
];

/**
 * The top layer needs no zone, so the list starts at the second and index lags one behind: shell
 * has index 0 and may not import app; admin has index 1 and may import neither app nor shell.
 */
const layerZones = LAYERS.slice(1).map((layer, index) => ({
  target: `./src/${layer}`,
  from: LAYERS.slice(0, index + 1).map((higher) => `./src/${higher}`),
  message: 'Import only from this layer or a lower one.',
}));

const foldersOf = (path) =>
  readdirSync(`${__dirname}/${path}`, { withFileTypes: true })
    .filter((entry) => entry.isDirectory())
    .map(({ name }) => name);

/**
 * The exception is resolved against from, not target, so ./feature means the feature's own folder.
 */
const featureZones = foldersOf('src/features').map((feature) => ({
  target: `./src/features/${feature}`,
  from: './src/features',
  except: [`./${feature}`],
  message: 'A feature never imports another: move what they share down a layer.',
}));

/** The folders of the console's pages: "content/videos". The school's pages form one subject. */
const adminSubjects = foldersOf('src/admin')
  .filter((area) => area !== 'kit' && area !== 'shared')
  .flatMap((area) =>
    area === 'school' ? area : foldersOf(`src/admin/${area}`).map((name) => `${area}/${name}`),
  );

/**
 * The exceptions widen by folder: the kit sees only itself, shared/ sees the kit and itself, and a
 * subject such as content/videos sees both and itself, but not its neighbours under content. The
 * Set drops the repeated ./shared that shared/ would otherwise list.
 */
const adminZones = [
  {
    target: ['./src/shell', './src/app/**/_layout.tsx'],
    from: './src/admin',
    message: "Only a page's route file imports the console: layouts load on every member's phone.",
  },
  { target: './src/admin', from: './src/features', message: 'The console imports no feature.' },
  ...['kit', 'shared', ...adminSubjects].map((folder) => ({
    target: `./src/admin/${folder}`,
    from: './src/admin',
    except: [...new Set(folder === 'kit' ? ['./kit'] : ['./kit', './shared', `./${folder}`])],
    message: 'A subject imports only the kit and shared/: move what two need into one of those.',
  })),
];

/**
 * Goes one way only: tests and tools may import from src.
 */
const toolingZone = { target: './src', from: ['./dev-backend', './e2e', './bench'] };

/**
 * Matches the bare package name, so imports from a path inside the package still pass, as do
 * types.
 */
const ICON_BARREL = {
  name: 'lucide-react-native',
  allowTypeImports: true,
  message: 'Import icons one by one: the barrel adds 2 MB to the bundle.',
};
const REANIMATED = {
  name: 'react-native-reanimated',
  message: "The bundler leaves it out, so that it is undefined: take React Native's Animated.",
};
const MODAL = {
  name: 'react-native',
  importNames: ['Modal'],
  message: 'Take ModalLayer, whose window takes no press that was meant for the screen beneath.',
};
/**
 * Anchored at both ends for the expo packages, so expo-image-picker is caught while expo-image is
 * not.
 */
const DEVICE_MODULES = {
  regex:
    '^(expo-(camera|clipboard|image-picker|linking|local-authentication|location|notifications|secure-store|updates|video|web-browser)|react-native-webview|@react-native-async-storage/.*)$',
  message: 'Only core/device touches a device service.',
};
/**
 * Other parts of firebase, such as firebase/auth, are not matched.
 */
const DATABASE = {
  regex: '^firebase/(firestore|functions)$',
  message: 'Reads and calls belong in domain or core.',
};
const DESIGN_SYSTEM_CODE = {
  regex: '^@/design-system',
  allowTypeImports: true,
  message: 'The domain may name a design-system type, not import its code.',
};

/**
 * When several entries match a file, the last one's options for a rule replace the earlier ones
 * instead of adding to them. That is why each call repeats the shared paths, and why the calls
 * below run from src down to core/device. The domain thereby loses the database ban, and
 * core/device the device ban, while both keep the ban on the icon barrel. Swapping the calls would
 * bring the bans back.
 */
function forbidImports(files, patterns) {
  return {
    files,
    ignores: ['**/*.test.*'],
    rules: {
      '@typescript-eslint/no-restricted-imports': [
        'error',
        { paths: [ICON_BARREL, REANIMATED, MODAL], patterns },
      ],
    },
  };
}

// Order matters, as later entries override earlier ones. The first holds nothing but ignores,
// which makes it apply to the whole configuration.
module.exports = defineConfig([
  {
    ignores: ['.expo', 'android', 'dist', 'test-results', 'playwright-report', '**/*.generated.*'],
  },
  expo,
  {
    files: ['*.js', 'scripts/**'],
    languageOptions: {
      globals: { __dirname: 'readonly', __filename: 'readonly', Buffer: 'readonly' },
    },
  },
  {
    files: ['**/*.ts', '**/*.tsx'],
    languageOptions: { parser: typescript.parser, parserOptions: { projectService: true } },
    settings: { 'import/resolver': { typescript: true } },
    rules: {
      // The compiler already checks these, and far faster.
      'import/namespace': 'off',
      'import/default': 'off',
      'import/export': 'off',
      'import/no-unresolved': 'off',
      'import/no-named-as-default': 'off',
      'import/no-named-as-default-member': 'off',

      '@typescript-eslint/await-thenable': 'error',
      '@typescript-eslint/no-explicit-any': 'error',
      '@typescript-eslint/no-floating-promises': 'error',
      '@typescript-eslint/no-non-null-assertion': 'error',
      '@typescript-eslint/no-unnecessary-type-assertion': 'error',
      eqeqeq: ['error', 'always'],
    },
  },
  {
    files: ['src/**'],
    rules: {
      'import/no-cycle': ['error', { ignoreExternal: true }],
      'import/no-restricted-paths': [
        'error',
        { zones: [...layerZones, ...featureZones, ...adminZones, toolingZone] },
      ],
      // A bare "" or 0 outside <Text> crashes on Android.
      'react/jsx-no-leaked-render': 'error',
      'no-console': ['error', { allow: ['warn'] }],
      'no-restricted-syntax': [
        'error',
        {
          selector: 'MemberExpression[property.name="toSorted"]',
          message: 'Hermes has no toSorted: sort a copy.',
        },
      ],
    },
  },
  forbidImports(['src/**'], [DEVICE_MODULES, DATABASE]),
  forbidImports(['src/domain/**'], [DEVICE_MODULES, DESIGN_SYSTEM_CODE]),
  forbidImports(['src/core/**'], [DEVICE_MODULES]),
  forbidImports(['src/core/device/**'], []),
  {
    files: ['e2e/**', 'bench/**'],
    // Playwright's fixtures take a callback named `use`, which is not React's.
    rules: { 'react-hooks/rules-of-hooks': 'off', 'no-empty-pattern': 'off' },
  },
]);
