import type { AddressInfo } from 'node:net';
import { test as playwright } from '@playwright/test';
import { startServer } from '../gateway/server';
import { WEB_FOLDER } from '../scripts/buildWeb';

/** A test in the real browser app. Each test has its own gateway, which starts with the sample data. */
export const test = playwright.extend({
  baseURL: async ({}, provide) => {
    const server = await startServer({ port: 0, folder: WEB_FOLDER });
    await provide(`http://localhost:${(server.address() as AddressInfo).port}`);
    server.closeAllConnections();
    server.close();
  },
});
