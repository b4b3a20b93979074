import type { KnipConfig } from 'knip';

/** What nothing uses is dead. Exports with the tag `@public` stay all the same, for screens to come. */
export default ({ production }: { production?: boolean }): KnipConfig => ({
  entry: [
    // Found by their ending, by a tool or by a page
    'app/**/*.web.{ts,tsx}!',
    'app/platform/importLater.js!',
    'gateway/pages/scripts/*.js!',
    'scripts/bench/*.tsx',
    // Run by `npm test`, and by hand
    'scripts/{prebuild,pictures/sheet}.ts',
    // They only declare what endpoints answer
    'app/modules/component/{contract/PlatformSubject,party/ListedCustomer,party/ListedProject}.ts!',
    // Ordered, whether screens need it or not: two component libraries, the stores, and single files
    'app/{VyComponent,app-components,stores}/index.ts!',
    'app/VyComponent/base/{metrics,styleTransform,theme}.ts!',
    'app/config/enums/getNeedShowValuationModel.ts!',
    'app/form/dates/{DateRangeField,FormClockTime}.tsx!',
    'app/modules/order/fulfilment/LeagueFulfillmentList.tsx!',
    'app/services/EncryptUtil.ts!',
  ],
  project: [
    '{app,gateway}/**/*.{ts,tsx,js}!',
    // Tests reach the gateway by these.
    '!gateway/{connectGateway,signedIn}.ts!',
    '{scripts,e2e,phones}/**/*.{ts,tsx,js,mjs}',
  ],
  // It would load the settings, and these look for a browser.
  playwright: {
    config: [],
    entry: ['{e2e,phones}/{*.spec,buildApp,buildBundles}.ts', '{.,phones}/playwright.config.ts'],
  },
  // The icons are read as files. Knip assumes that Expo's own updates are on.
  ignoreDependencies: ['@phosphor-icons/core', 'expo-updates'],
  ignoreBinaries: ['apt-get'],
  // Some screens and colours go by two names.
  rules: { duplicates: 'off' },
  // Tests are left out then, and keep nothing alive by themselves.
  ...(production && { include: ['files', 'exports'], ignoreExportsUsedInFile: true }),
});
