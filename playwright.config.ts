import { defineConfig } from '@playwright/test';
import { chromium } from './scripts/chromium';

/** Journeys through the real browser app. */
export default defineConfig({
  testDir: 'e2e',
  outputDir: 'build/journeys',
  reporter: 'list',
  // Enough for a busy machine.
  timeout: 120_000,
  expect: { timeout: 15_000 },
  workers: 3,
  // A second try is told as "flaky": find out why.
  retries: 1,
  globalSetup: './e2e/buildApp.ts',
  use: {
    viewport: { width: 375, height: 812 },
    deviceScaleFactor: 2,
    hasTouch: true,
    locale: 'zh-CN',
    trace: 'retain-on-failure',
    launchOptions: { executablePath: chromium() },
  },
});
