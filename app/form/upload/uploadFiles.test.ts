import { AxiosError, type AxiosAdapter, type AxiosResponse } from 'axios';
import { http } from '@/api/fetchFactory';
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
    'a minute without an answer',
    ({ timeout }) => Promise.reject(new AxiosError(timeout === 60_000 ? 'timeout of 60000ms exceeded' : '')),
    '当前网速太慢了，请稍后再重试下吧',
  ],
])('%s is told', async (_what, adapter, reason) => {
  jest.useFakeTimers();
  http.defaults.adapter = adapter;
  await expect(uploadFiles([{ uri: '/a.png', name: 'a.png', type: 'image/png' }])).rejects.toThrow();
  jest.advanceTimersByTime(200);
  expect(toastState.shown?.text).toBe(`上传失败：${reason}`);
});
