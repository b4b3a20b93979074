import type { AddressInfo } from 'node:net';
import { type Browser, chromium } from '@playwright/test';
import { startServer } from '../gateway/server';
import { buildPage } from './bench/buildPage';
import { codeUntilFirstInput, measures } from './bench/measures';
import { buildWeb, WEB_FOLDER } from './buildWeb';
import { findChromium, installChromium } from './chromium';

const RUNS = 11;

type Take = (typeof measures)[number]['take'];

/** Serves each page that is measured. Returns a function that turns a page's name into its address. */
async function servePages(): Promise<(name: string) => string> {
  const origins: Record<string, string> = {};
  for (const address of measures.flatMap(({ own, bare }) => [bare, own])) {
    const [page = ''] = address.split('#');
    if (origins[page]) continue;
    const folder = page === 'app' ? WEB_FOLDER : buildPage(page);
    const server = await startServer({ port: 0, folder });
    origins[page] = `http://localhost:${(server.address() as AddressInfo).port}/`;
  }
  return address => address.replace(/^\w+/, page => origins[page] ?? page);
}

async function run(browser: Browser, address: string, take: Take): Promise<number> {
  const context = await browser.newContext({ viewport: { width: 375, height: 812 }, locale: 'zh-CN' });
  const page = await context.newPage();
  const devtools = await context.newCDPSession(page);
  await devtools.send('Performance.enable', { timeDomain: 'threadTicks' });
  const millis = await take(page, address, devtools);
  await context.close();
  return millis;
}

async function bench(): Promise<void> {
  buildWeb();
  const addressOf = await servePages();
  installChromium();
  const browser = await chromium.launch({ executablePath: findChromium() });
  for (const { name, maxRatio, own, bare, take } of measures) {
    const runs: { mine: number; least: number; ratio: number }[] = [];
    // Alternately, so that other work of the machine slows down both.
    for (let turn = 0; turn < RUNS; turn++) {
      const least = await run(browser, addressOf(bare), take);
      const mine = await run(browser, addressOf(own), take);
      runs.push({ mine, least, ratio: mine / least });
    }
    const median = (value: keyof (typeof runs)[number]) =>
      runs.map(one => one[value]).sort((a, b) => a - b)[(RUNS - 1) / 2] ?? NaN;
    console.log(
      `${name}: ${median('ratio').toFixed(2)} times a bare one, aim ${maxRatio}`,
      `(${median('mine').toFixed()} ms, ${median('least').toFixed()} ms)`,
    );
  }
  const [own = NaN, bare = NaN] = [
    await run(browser, addressOf('app'), codeUntilFirstInput),
    await run(browser, addressOf('BareApp'), codeUntilFirstInput),
  ];
  console.log(
    `code that runs before the first screen: ${own.toFixed()} kB, ${bare.toFixed()} kB of a bare app`,
  );
  await browser.close();
}

void bench().then(() => process.exit());
