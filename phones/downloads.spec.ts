import { expect } from '@playwright/test';
import { documentAddress } from '../gateway/areas/files/signedDocuments';
import { OPERATOR } from './buildBundles';
import { test } from './journey';

const contract = { id: '350001', pdfTemplate: 'CUSTOMER_ORDER' };

test('a document is downloaded and opened; one that the server refuses is told in its words', async ({
  turnOn,
}) => {
  const opened: string[] = [];
  const open = (path: string) => phone.windows.show(undefined).then(() => void opened.push(path));
  const phone = turnOn({
    'ReactNativeBlobUtil.presentPreview': open,
    'ReactNativeBlobUtil.actionViewIntent': open,
  });
  await phone.signIn();
  const url = documentAddress(OPERATOR, contract);
  phone.app.$navigate('PdfView', { url, fileName: '订单.pdf' });
  await phone.press('下载');
  await phone.press('打开');
  await phone.pass(2000);
  expect(opened).toEqual([expect.stringMatching(/\/订单\.pdf$/)]);

  phone.app.$navigate('PdfView', { url: `${url}x`, fileName: '订单.pdf' });
  await phone.press('下载');
  expect(await phone.texts()).toContain('文件签名无效');
  expect(await phone.texts()).not.toContain('读写存储权限没打开');
});
