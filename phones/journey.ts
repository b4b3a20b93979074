import type { AddressInfo } from 'node:net';
import { expect, test as playwright } from '@playwright/test';
import { startServer } from '../gateway/server';
import type { System } from './buildBundles';
import type { Answers } from './nativeModules';
import { Phone } from './Phone';

export interface PhoneOptions {
  system: System;
}

interface Fixtures {
  /** Where a gateway of its own answers, with the data of the first day. */
  gateway: string;
  /** Turns on a new phone, whose native code answers like this. */
  turnOn: (answers?: Answers) => Phone;
}

export const test = playwright.extend<Fixtures & PhoneOptions>({
  system: ['android', { option: true }],
  gateway: async ({}, provide) => {
    const server = await startServer({ port: 0 });
    await provide(`http://localhost:${(server.address() as AddressInfo).port}`);
    server.closeAllConnections();
    server.close();
  },
  turnOn: async ({ system, gateway }, provide) => {
    const phones: Phone[] = [];
    await provide(answers => {
      const phone = new Phone(system, gateway, answers);
      phones.push(phone);
      return phone;
    });
    expect(phones.flatMap(({ errors }) => errors)).toEqual([]);
  },
});
