import { advanceTime, openScreen } from '@tests/openScreen';
import { press } from '@tests/press';
import { requestAuth } from '@/api/requestAuth';
import { BASE_URL, WEB_BASE_URL } from '@/config/env';
import { userStore } from '@/stores/userStore';
import { toastState } from '../notices/toast';
import { DownloadExcelFile, DownloadFile, downloads } from './DownloadFile';

const asked: { url: string; headers: HeadersInit | undefined }[] = [];

beforeEach(() => {
  jest.useFakeTimers();
  asked.length = 0;
  requestAuth.authorization = () => 'Bearer secret';
  globalThis.fetch = (url, init) => {
    asked.push({ url: url as string, headers: init?.headers });
    return Promise.reject(new TypeError('Failed to fetch'));
  };
});

const settle = () => jest.advanceTimersByTimeAsync(200);

test('sends the login only to the gateway and the admin web site', async () => {
  const addresses = [
    `${BASE_URL}bill/export?billId=1`,
    `${WEB_BASE_URL}/files/1.xlsx`,
    'https://elsewhere.example/export',
    `${BASE_URL.slice(0, -5)}.evil.example/`,
    // Phones would send the request to the host after the @.
    `${WEB_BASE_URL}\\@evil.example/1.xlsx`,
  ];
  for (const url of addresses) DownloadExcelFile({ url, fileName: '账单.xlsx' });
  await settle();
  expect(asked).toEqual([
    { url: addresses[0], headers: { Authorization: 'Bearer secret' } },
    { url: addresses[1], headers: { Authorization: 'Bearer secret' } },
    { url: addresses[2], headers: {} },
    { url: addresses[3], headers: {} },
    { url: `${WEB_BASE_URL}/@evil.example/1.xlsx`, headers: { Authorization: 'Bearer secret' } },
  ]);
});

test('a second press during a download is ignored, and a failure is reported', async () => {
  DownloadFile({ url: 'https://a.b/c.pdf' });
  DownloadFile({ url: 'https://a.b/c.pdf' });
  expect(downloads.size).toBe(1);
  await settle();
  expect(asked).toEqual([{ url: 'https://a.b/c.pdf?typeEnum=DOWNLOAD_CONTRACT', headers: {} }]);
  expect(toastState.shown?.text).toBe('网络连接错误！');
  expect(downloads.size).toBe(0);
});

test('a download is cancelled when its user signs out, without a message to the next user', async () => {
  globalThis.fetch = (_, init) =>
    new Promise((_resolve, reject) => init?.signal?.addEventListener('abort', () => reject(new Error())));
  userStore.setAuthorization('Bearer former');
  DownloadFile({ url: 'https://a.b/contract.pdf' });
  await settle();
  expect(downloads.size).toBe(1);
  toastState.hide();
  userStore.setAuthorization('Bearer next');
  await settle();
  expect(downloads.size).toBe(0);
  expect(toastState.shown).toBeNull();
});

test('a file that is only ready once the user is on another page is offered by its name', async () => {
  await openScreen('BillingDetail', { id: '610008' });
  const ask = (globalThis.$alert = jest.fn().mockResolvedValue('取消'));
  URL.createObjectURL = () => '#';
  const reply = { status: 200, headers: new Map([['content-type', 'application/pdf']]) };
  globalThis.fetch = () => new Promise(resolve => setTimeout(resolve, 5000, reply));
  for (const button of ['本期费用', '返回']) {
    DownloadFile({ url: 'https://a.b/1.pdf', fileName: '订单.pdf' });
    await press(button);
    await advanceTime(5000);
  }
  // The first button only opens another tab of the same page.
  expect(ask.mock.calls).toEqual([
    ['下载完成', '是否查看文件？', expect.anything()],
    ['下载完成', expect.stringContaining('订单.pdf'), expect.anything()],
  ]);
});
