import type { KnipConfig } from 'knip';

/** Reports unused files and exports. Exports with the tag `@public` are kept for future screens. */
export default ({ production }: { production?: boolean }): KnipConfig => ({
  entry: [
    // Loaded by file extension, by a tool or by a web page
    'app/**/*.web.{ts,tsx}!',
    'app/platform/importLater.js!',
    'gateway/pages/scripts/*.js!',
    'scripts/bench/*.tsx',
    'e2e/buildApp.ts',
    // Run by `npm test`, and by hand
    'scripts/{prebuild,pictures/sheet}.ts',
    // Contain only types of endpoints
    'app/modules/component/{contract/PlatformSubject,party/ListedCustomer,party/ListedProject}.ts!',
    // Part of the product, even if no screen uses them: two component libraries, the stores, and single files
    'app/{VyComponent,app-components,stores}/index.ts!',
    'app/VyComponent/base/{metrics,styleTransform,theme}.ts!',
    'app/config/enums/getNeedShowValuationModel.ts!',
    'app/form/dates/{DateRangeField,FormClockTime}.tsx!',
    'app/modules/order/fulfillment/LeagueFulfillmentList.tsx!',
    'app/services/EncryptUtil.ts!',
  ],
  project: [
    '{app,gateway}/**/*.{ts,tsx,js}!',
    // Only tests use these, to call the gateway.
    '!gateway/{connectGateway,signedIn}.ts!',
    '{scripts,e2e,phones}/**/*.{ts,tsx,js,mjs}',
  ],
  playwright: { config: ['{.,phones}/playwright.config.ts'] },
  // The icons are read as files. Knip assumes that every Expo app uses Expo's own updates.
  ignoreDependencies: ['@phosphor-icons/core', 'expo-updates'],
  ignoreBinaries: ['apt-get'],
  // Some screens and colours are exported under two names.
  rules: { duplicates: 'off' },
  // In production mode tests are ignored, so code that only tests use is reported as well.
  ...(production && { include: ['files', 'exports'], ignoreExportsUsedInFile: true }),
});
