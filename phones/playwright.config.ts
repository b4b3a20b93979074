import { defineConfig } from '@playwright/test';
import type { PhoneOptions } from './journey';

/** Runs the journeys on simulated phones: `npx playwright test -c phones`. */
export default defineConfig<PhoneOptions>({
  outputDir: '../build/phones/journeys',
  reporter: 'list',
  // Long enough for a busy machine. Nothing else depends on its speed, as simulated phones have their own clock.
  timeout: 240_000,
  workers: 3,
  fullyParallel: true,
  globalSetup: './buildBundles.ts',
  projects: [
    { name: 'android', use: { system: 'android' } },
    { name: 'ios', use: { system: 'ios' } },
  ],
});
