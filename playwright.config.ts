import { defineConfig } from '@playwright/test';
import { findChromium } from './scripts/chromium';

/** Runs the journeys through the real browser app. */
export default defineConfig({
  testDir: 'e2e',
  outputDir: 'build/journeys',
  reporter: 'list',
  // Long enough for a busy machine.
  timeout: 120_000,
  expect: { timeout: 15_000 },
  workers: 3,
  // A test that passes only when it is retried is reported as "flaky". Find out why.
  retries: 1,
  globalSetup: './e2e/buildApp.ts',
  use: {
    viewport: { width: 375, height: 812 },
    deviceScaleFactor: 2,
    hasTouch: true,
    locale: 'zh-CN',
    trace: 'retain-on-failure',
    // Each worker loads this file again, after the global setup has installed the browser.
    launchOptions: { executablePath: findChromium() },
  },
});
