import type { AddressInfo } from 'node:net';
import { expect, test as playwright } from '@playwright/test';
import { loadYoga } from 'yoga-layout/load';
import { startServer } from '../gateway/server';
import type { System } from './buildBundles';
import { Layout } from './Layout';
import type { Answers } from './nativeModules';
import { Phone } from './Phone';

export interface PhoneOptions {
  system: System;
}

interface Fixtures {
  /** The address of the test's own gateway, which starts with the sample data. */
  gateway: string;
  /** Turns on a new phone. `answers` replace default answers of its native code. */
  turnOn: (answers?: Answers) => Phone;
  /** Turns on a phone with a window of this size, in which its views are laid out. */
  layOut: (width: number, height: number) => { phone: Phone; layout: Layout };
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
  layOut: async ({ turnOn }, provide) => {
    const yoga = await loadYoga();
    await provide((width, height) => {
      const layout = new Layout(yoga, width, height);
      const phone = turnOn(layout.answers);
      layout.attachTo(phone);
      return { phone, layout };
    });
  },
});
