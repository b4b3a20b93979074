import type { CDPSession, Page } from '@playwright/test';

interface Measure {
  name: string;
  /** The highest acceptable ratio between the results of the app and of the bare page. */
  maxRatio: number;
  /** The app or a page of this folder. The page itself reads what follows "#". */
  own: string;
  bare: string;
  /** Measures one run, in milliseconds. */
  take: (page: Page, address: string, devtools: CDPSession) => Promise<number>;
}

/** The time from the request for the page until the frame that shows its first input. */
async function timeToFirstInput(page: Page, address: string): Promise<number> {
  await page.addInitScript(() => {
    const watch = new MutationObserver(() => {
      if (!document.querySelector('input')) return;
      watch.disconnect();
      requestAnimationFrame(() => setTimeout(() => performance.mark('first input')));
    });
    watch.observe(document, { childList: true, subtree: true });
  });
  await page.goto(address);
  const mark = await page.waitForFunction(() => performance.getEntriesByName('first input')[0]?.startTime);
  return (await mark.jsonValue()) ?? NaN;
}

/** The code that runs before a page shows its first input, in kilobytes. New features must not increase it. */
export async function codeUntilFirstInput(page: Page, address: string): Promise<number> {
  await page.coverage.startJSCoverage();
  await timeToFirstInput(page, address);
  const scripts = await page.coverage.stopJSCoverage();
  const run = scripts.map(({ source = '', functions }) => {
    const code = new Uint8Array(source.length);
    // Code that did not run, inside a function that did, is listed after that function.
    for (const { count, startOffset, endOffset } of functions.flatMap(({ ranges }) => ranges)) {
      code.fill(Math.min(count, 1), startOffset, endOffset);
    }
    return code.filter(Boolean).length;
  });
  return run.reduce((sum, size) => sum + size, 0) / 1000;
}

/** The CPU time of the page's main thread so far, in milliseconds. Other programs don't count. */
async function cpuTime(devtools: CDPSession): Promise<number> {
  const { metrics } = await devtools.send('Performance.getMetrics');
  return (metrics.find(({ name }) => name === 'TaskDuration')?.value ?? 0) * 1000;
}

/** The CPU time of scrolling a list by nearly a screen in every frame. */
async function scroll(page: Page, address: string, devtools: CDPSession): Promise<number> {
  await page.goto(address);
  await page.getByText('编号 3', { exact: true }).waitFor();
  const before = await cpuTime(devtools);
  await page.evaluate(async () => {
    const list = [...document.querySelectorAll('div')].find(
      box => getComputedStyle(box).overflowY === 'auto' && box.scrollHeight > 1e5,
    );
    if (!list) throw new Error('There is no long list to scroll.');
    for (let screen = 1; screen <= 200; screen++) {
      list.scrollTop = screen * 700;
      await new Promise(requestAnimationFrame);
    }
  });
  return (await cpuTime(devtools)) - before;
}

/** The CPU time of typing into one of many inputs. */
async function type(page: Page, address: string, devtools: CDPSession): Promise<number> {
  await page.goto(address);
  await page.getByPlaceholder('填写项目 3', { exact: true }).click();
  await page.keyboard.type('ab');
  const before = await cpuTime(devtools);
  for (let key = 0; key < 40; key++) await page.keyboard.press('a');
  return (await cpuTime(devtools)) - before;
}

/** Signs in a sales BD to the local gateway, and stores the login where both pages look for it. */
async function signIn(page: Page, address: string): Promise<void> {
  const captchas = `${address}api/third-party/v1/common/captcha`;
  const mobile = '13800000001';
  const imageCaptchaDTO = { uuid: 'bench', captcha: '2468' };
  await page.request.get(`${captchas}/get-img-captcha`, { params: imageCaptchaDTO });
  await page.request.post(`${captchas}/get-sms-captcha`, { data: { mobile, imageCaptchaDTO } });
  const reply = await page.request.post(`${address}api/iam/v1/user/login-by-sms`, {
    data: { mobile, captcha: '123456' },
  });
  const { access_token, token_type } = ((await reply.json()) as { data: Record<string, string> }).data;
  await page.addInitScript(
    login =>
      Object.entries(login).forEach(([key, value]) => localStorage.setItem(key, JSON.stringify({ value }))),
    { app_token: access_token, g_server_token_type: token_type, hasReadAndAuthorize: true },
  );
}

/** The time from the press on the home page until the frame that shows the first customer. */
async function openScreen(page: Page, address: string): Promise<number> {
  await signIn(page, address);
  await page.goto(address);
  await page.getByText('客户管理').waitFor();
  // By then the app has prefetched the code of its screens.
  await page.waitForLoadState('networkidle');
  return page.evaluate(
    () =>
      new Promise<number>(resolve => {
        const tile = [...document.querySelectorAll('div')].findLast(one => one.textContent === '客户管理');
        const start = performance.now();
        const watch = new MutationObserver(() => {
          if (!document.body.textContent?.includes('上海宏远建设工程有限公司')) return;
          watch.disconnect();
          requestAnimationFrame(() => setTimeout(() => resolve(performance.now() - start)));
        });
        watch.observe(document, { childList: true, subtree: true, characterData: true });
        tile?.click();
      }),
  );
}

export const measures: Measure[] = [
  {
    name: 'start to the first usable screen',
    maxRatio: 1.3,
    own: 'app',
    bare: 'BareApp',
    take: timeToFirstInput,
  },
  { name: 'scrolling 10,000 rows', maxRatio: 1.1, own: 'Rows#own', bare: 'Rows#bare', take: scroll },
  {
    name: 'typing in a form of 60 fields',
    maxRatio: 1.5,
    own: 'Keystrokes#own',
    bare: 'Keystrokes#bare',
    take: type,
  },
  {
    name: 'a screen that opens for the first time',
    maxRatio: 1.5,
    own: 'app',
    bare: 'BareScreen',
    take: openScreen,
  },
];
