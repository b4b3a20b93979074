import { fireEvent, screen } from '@testing-library/react-native';
import { openScreen, pass } from '@tests/openScreen';

const press = async (name: string) => {
  fireEvent.press(screen.getByRole('button', { name }));
  await pass(1000);
};

test('of several files the one on show is downloaded', async () => {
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
  await press('下载');
  await press('上一个');
  await press('下载');
  const addresses = [value[2], value[1]].map(file => `${file?.url}&typeEnum=DOWNLOAD_CONTRACT`);
  expect(asked).toEqual(addresses);
});
