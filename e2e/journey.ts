import type { AddressInfo } from 'node:net';
import { test as playwright } from '@playwright/test';
import { startServer } from '../gateway/server';
import { WEB_FOLDER } from '../scripts/buildWeb';

/** A walk through the real browser app. Each has a gateway of its own, with the data of the first day. */
export const test = playwright.extend({
  baseURL: async ({}, provide) => {
    const server = await startServer({ port: 0, folder: WEB_FOLDER });
    await provide(`http://localhost:${(server.address() as AddressInfo).port}`);
    server.closeAllConnections();
    server.close();
  },
});
