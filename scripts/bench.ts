import type { AddressInfo } from 'node:net';
import { type Browser, chromium } from '@playwright/test';
import { startServer } from '../gateway/server';
import { buildPage } from './bench/buildPage';
import { measures } from './bench/measures';
import { buildWeb, WEB_FOLDER } from './buildWeb';
import { chromium as installedChromium } from './chromium';

/** Other programs only ever add to a run, so the best of several says most. */
const RUNS = 9;

type Take = (typeof measures)[number]['take'];

/** Serves each page that is measured; the answer turns a page's name into its address. */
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
  await page.goto(address, { waitUntil: 'commit' });
  const millis = await take(page, devtools);
  await context.close();
  return millis;
}

async function bench(): Promise<void> {
  buildWeb();
  const addressOf = await servePages();
  const browser = await chromium.launch({ executablePath: installedChromium() });
  for (const { name, aim, own, bare, take } of measures) {
    let [mine, least] = [Infinity, Infinity];
    for (let turn = 0; turn < RUNS; turn++) {
      least = Math.min(least, await run(browser, addressOf(bare), take));
      mine = Math.min(mine, await run(browser, addressOf(own), take));
    }
    const ratio = (mine / least).toFixed(2);
    console.log(
      `${name}: ${ratio} times a bare one (${mine.toFixed()} ms, ${least.toFixed()} ms); aim ${aim}`,
    );
  }
  await browser.close();
}

void bench().then(() => process.exit());
