import { AxiosError, type AxiosAdapter, type AxiosResponse } from 'axios';
import { http } from '@/api/fetchFactory';
import { loadingState } from '@/services/notices/loading';
import { toastState } from '@/services/notices/toast';
import { uploadFiles } from './uploadFiles';

const refuse =
  (desc?: string): AxiosAdapter =>
  config =>
    Promise.resolve({ status: 200, data: { success: false, desc }, config } as AxiosResponse);

test.each<[string, AxiosAdapter, string]>([
  ['a refusal', refuse('文件过大'), '文件过大'],
  ['a refusal without a reason', refuse(), '服务器开小差，请稍后再试~！'],
  ['no network', () => Promise.reject(new AxiosError('Network Error')), '网络连接错误！'],
  [
    'a minute without a response',
    ({ timeout }) => Promise.reject(new AxiosError(timeout === 60_000 ? 'timeout of 60000ms exceeded' : '')),
    '当前网速太慢了，请稍后再重试下吧',
  ],
])('shows the reason when an upload fails: %s', async (_what, adapter, reason) => {
  jest.useFakeTimers();
  http.defaults.adapter = adapter;
  await expect(uploadFiles([{ uri: '/a.png', name: 'a.png', type: 'image/png' }])).rejects.toThrow();
  jest.advanceTimersByTime(200);
  expect(toastState.shown?.text).toBe(`上传失败：${reason}`);
});

test('uploads two files at a time; after a failure, a retry only sends the missing ones', async () => {
  const pictures = ['1', '2', '3', '4', '5'].map(name => ({ uri: `/${name}.png`, name, type: 'image/png' }));
  const sent: string[] = [];
  let underWay = 0;
  let most = 0;
  let lost = '3';
  http.defaults.adapter = async config => {
    const name = (config.data as FormData).get('fileName') as string;
    sent.push(name);
    most = Math.max(most, ++underWay);
    await new Promise(setImmediate);
    underWay--;
    if (name !== lost)
      return { status: 200, data: { success: true, data: { id: name } }, config } as AxiosResponse;
    lost = '';
    throw new AxiosError('Network Error');
  };
  await expect(uploadFiles(pictures)).rejects.toThrow();
  expect(sent).toEqual(['1', '2', '3', '4']);
  expect(await uploadFiles(pictures)).toMatchObject(pictures.map(({ name }) => ({ id: name })));
  expect([sent, most]).toEqual([['1', '2', '3', '4', '3', '5'], 2]);
});

test('leaving the form hides the loading overlay, and no further upload starts', async () => {
  const pictures = ['6', '7', '8'].map(name => ({ uri: `/${name}.png`, name, type: 'image/png' }));
  const answers: (() => void)[] = [];
  http.defaults.adapter = config =>
    new Promise(resolve =>
      answers.push(() =>
        resolve({ status: 200, data: { success: true, data: {} }, config } as AxiosResponse),
      ),
    );
  const form = new AbortController();
  const upload = uploadFiles(pictures, undefined, undefined, form.signal);
  await new Promise(setImmediate);
  expect(loadingState.active).toBe(true);
  form.abort();
  expect(loadingState.active).toBe(false);
  answers.forEach(answer => answer());
  await expect(upload).rejects.toThrow();
  expect(answers).toHaveLength(2);

  // The user may leave before the phone has prepared the pictures.
  await expect(uploadFiles(pictures, undefined, undefined, form.signal)).rejects.toThrow();
  expect(loadingState.active).toBe(false);
  expect(answers).toHaveLength(2);
});
