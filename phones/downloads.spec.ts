import { basename } from 'node:path';
import { expect } from '@playwright/test';
import { documentAddress } from '../gateway/areas/files/signedDocuments';
import { SERVER } from './buildBundles';
import { test } from './journey';
import { storageAnswers } from './systemAnswers';

const contract = { id: '350001', pdfTemplate: 'CUSTOMER_ORDER' };

test('a document is downloaded and opened; if the server refuses to send it, the user sees the reason', async ({
  system,
  turnOn,
}) => {
  const opened: string[] = [];
  const outOfBackups: string[] = [];
  const open = (path: string) => phone.windows.show(undefined).then(() => void opened.push(path));
  const phone = turnOn({
    'ReactNativeBlobUtil.presentPreview': open,
    'ReactNativeBlobUtil.actionViewIntent': open,
    'ReactNativeBlobUtil.excludeFromBackupKey': (address: string) =>
      Promise.resolve(outOfBackups.push(address)),
  });
  await phone.signIn();
  const url = documentAddress(SERVER, contract);
  phone.app.$navigate('PdfView', { url, fileName: '订单.pdf' });
  await phone.press('下载');
  await phone.press('打开');
  await phone.advanceTime(2000);
  expect(opened).toEqual([expect.stringMatching(/\/订单\.pdf$/)]);
  // An iPhone doesn't accept addresses with unencoded Chinese characters.
  const encoded = expect.stringMatching(/^file:\/\/\/.+\/%E8%AE%A2%E5%8D%95\.pdf$/);
  expect(outOfBackups).toEqual(system === 'ios' ? [encoded] : []);

  phone.app.$navigate('PdfView', { url: `${url}x`, fileName: '订单.pdf' });
  await phone.press('下载');
  expect(await phone.texts()).toContain('文件签名无效');
  expect(await phone.texts()).not.toContain('读写存储权限没打开');
});

test('documents of the same name that are downloaded together get separate files', async ({ turnOn }) => {
  const files: string[] = [];
  const phone = turnOn({
    'ReactNativeBlobUtil.fetchBlob': ({ path }: { path: string }) => void files.push(basename(path)),
  });
  await phone.signIn();
  for (const id of ['350001', '350002']) {
    phone.app.$push('PdfView', { url: documentAddress(SERVER, { ...contract, id }), fileName: '订单.pdf' });
    await phone.press('下载');
    await phone.advanceTime(1000);
  }
  expect(files).toEqual(expect.arrayContaining(['订单.pdf', '订单(1).pdf']));
});

test('a message appears when no app can open a downloaded file', async ({ turnOn }) => {
  const refuse = () => Promise.reject(new Error('No app installed'));
  const phone = turnOn({
    'ReactNativeBlobUtil.presentPreview': refuse,
    'ReactNativeBlobUtil.actionViewIntent': refuse,
  });
  await phone.signIn();
  phone.app.$navigate('PdfView', { url: documentAddress(SERVER, contract), fileName: '订单.pdf' });
  await phone.press('下载');
  await phone.press('打开');
  await phone.find('无法打开：文件已不在，或没有应用能打开它');
});

test('signing out deletes the documents that the user has viewed', async ({ turnOn }) => {
  const phone = turnOn();
  await phone.signIn();
  phone.app.$navigate('PdfView', { url: documentAddress(SERVER, contract), prohibitDownload: true });
  await phone.advanceTime(1000);
  expect(phone.files.paths).toEqual([expect.stringMatching(/\.pdf$/)]);

  phone.app.$navigate('Setting');
  await phone.press('退出登录');
  await phone.press('确定');
  await phone.find('请输入手机号');
  expect(phone.files.paths).toEqual([]);
});

test('a file that an earlier version of the app has downloaded still opens', async ({ system, turnOn }) => {
  test.skip(system === 'android', 'On Android, the path of downloaded files never changes.');
  const stored = new Map<string, string>();
  const before = turnOn(storageAnswers(stored));
  await before.signIn();
  before.app.$navigate('DownloadList');
  await before.press('下载注册协议');
  await before.find('完成');

  const opened: string[] = [];
  const phone = turnOn({
    ...storageAnswers(stored),
    'ReactNativeBlobUtil.getConstants': () => ({ LibraryDir: '/var/mobile/Application/2/Library' }),
    'ReactNativeBlobUtil.presentPreview': (path: string) => Promise.resolve(opened.push(path)),
  });
  await phone.find('我的');
  phone.app.$navigate('DownloadList');
  await phone.press('注册协议.html');
  await phone.advanceTime(1000);
  expect(opened).toEqual(['file:///var/mobile/Application/2/Library/注册协议.html']);
});
