import { defineConfig } from '@playwright/test';
import type { PhoneOptions } from './journey';

/** Journeys through what phones run, without a phone: `npx playwright test -c phones`. */
export default defineConfig<PhoneOptions>({
  outputDir: '../build/phones/journeys',
  reporter: 'list',
  // Enough for a busy machine. Phones have a clock of their own, so a slow one changes nothing else.
  timeout: 240_000,
  workers: 3,
  fullyParallel: true,
  globalSetup: './buildBundles.ts',
  projects: [
    { name: 'android', use: { system: 'android' } },
    { name: 'ios', use: { system: 'ios' } },
  ],
});
