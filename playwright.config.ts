import { defineConfig } from '@playwright/test';
import { chromium } from './scripts/chromium';

const port = Number(process.env.PORT ?? 8090);

/** Journeys through the real browser app against a gateway of their own. */
export default defineConfig({
  testDir: 'e2e',
  outputDir: 'build/journeys',
  reporter: 'list',
  timeout: 60_000,
  // One gateway, and a second login of the same user displaces the first.
  workers: 1,
  use: {
    baseURL: `http://localhost:${port}`,
    viewport: { width: 375, height: 812 },
    deviceScaleFactor: 2,
    hasTouch: true,
    locale: 'zh-CN',
    trace: 'retain-on-failure',
    launchOptions: { executablePath: chromium() },
  },
  webServer: {
    command: 'npx tsx scripts/start.ts',
    env: { PORT: String(port) },
    url: `http://localhost:${port}`,
    timeout: 300_000,
  },
});
