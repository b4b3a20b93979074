import { screen } from '@testing-library/react-native';
import { openScreen } from '@tests/openScreen';
import { press } from '@tests/press';

test('the button downloads the file that is shown', async () => {
  const value = ['进场单.pdf', '现场.jpg', '退场单.pdf'].map((fileName, id) => ({
    fileName,
    url: `https://files.example/${id}?sign=a`,
  }));
  await openScreen('PdfAndImageView', { value, index: 2 });
  const asked: unknown[] = [];
  globalThis.fetch = url => {
    asked.push(url);
    return Promise.reject(new TypeError('Failed to fetch'));
  };
  await press('下载', '上一个', '下载');
  const addresses = [value[2], value[1]].map(file => `${file?.url}&typeEnum=DOWNLOAD_CONTRACT`);
  expect(asked).toEqual(addresses);
});

test('downloading a file without an address, as web pages may send it, shows an error', async () => {
  await openScreen('PdfAndImageView', { value: [{ url: null as never }] });
  await press('下载');
  expect(screen.getByText('文件不存在~!')).toBeOnTheScreen();
});
