import type { Connection } from '@gateway/connectGateway';
import { signedIn } from '@gateway/signedIn';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import type { ReactTestInstance } from 'react-test-renderer';
import { toastState } from '@/services/notices/toast';
import { renderWithProviders } from '@tests/renderWithProviders';
import { advanceTime } from '@tests/openScreen';
import { pickFiles } from '@tests/pickFiles';
import { press } from '@tests/press';
import { Form } from '../Form';
import type { Fields } from '../fieldTypes';
import type { FormHandle } from '../FormStore';
import type { FileAttachment } from './FileAttachment';

let gateway: Connection;

beforeEach(async () => {
  jest.useFakeTimers();
  URL.createObjectURL = file => `blob:${(file as File).name}`;
  toastState.hide();
  gateway = await signedIn();
});

function drawForm(fields: Fields) {
  const form = createRef<FormHandle>();
  renderWithProviders(<Form ref={form} fields={fields} />);
  return form;
}

const pick = (start: ReactTestInstance, source: string, names: string[]) =>
  pickFiles(
    start,
    source,
    names.map(name => new File([name], name)),
  );

test('pictures keep the order in which they were picked; a retry uploads only those that failed', async () => {
  const form = drawForm({ photos: { title: '现场照片', valueType: 'image', multiple: true, maxSize: 3 } });
  const stored = (): unknown => form.current?.getData().photos;
  const sent = () => [...gateway.model.files.values()].map(({ name }) => name);

  gateway.loseResponse('common.upload');
  await pick(screen.getByText('上传图片'), '从相册选择', ['1.png', '2.png']);
  expect(screen.getByText('上传失败：网络连接错误！')).toBeVisible();
  expect(stored()).toBeUndefined();

  fireEvent.press(screen.getAllByText('重试')[0]!);
  await advanceTime(500);
  expect(stored()).toMatchObject([
    { fileName: '1.png', extension: 'png', sourceURL: 'blob:1.png' },
    { fileName: '2.png', extension: 'png', sourceURL: 'blob:2.png' },
  ]);
  expect(sent()).toHaveLength(3);

  fireEvent.press(screen.getByRole('button', { name: '删除1.png' }));
  fireEvent.press(screen.getByRole('button', { name: '删除2.png' }));
  expect(stored()).toEqual([]);
});

test('files that were picked together are added once each of them is uploaded or removed', async () => {
  const form = drawForm({ papers: { title: '订单文件', valueType: 'pdf&image' } });
  gateway.loseResponse('common.upload');
  await pick(screen.getByText('上传文件'), '从相册选择', ['1.png', '2.png']);
  expect(form.current?.getData().papers).toBeUndefined();
  fireEvent.press(screen.getByRole('button', { name: '删除1.png' }));
  await advanceTime(500);
  expect(form.current?.getData().papers).toMatchObject([{ fileName: '2.png' }]);
});

test('a form is invalid while a picture is not uploaded, even if the field is optional', async () => {
  const form = drawForm({ photos: { title: '现场照片', valueType: 'image' } });
  const check = () => act(() => form.current!.validateFields().then(String, String));
  gateway.loseResponse('common.upload');
  await pick(screen.getByText('上传图片'), '从相册选择', ['1.png']);
  const reason = '现场照片尚未上传，请重试或删除';
  expect(await check()).toBe(`Error: ${reason}`);
  expect(screen.getByText(reason)).toBeVisible();

  fireEvent.press(screen.getByRole('button', { name: '删除1.png' }));
  expect(screen.queryByText(reason)).toBeNull();
  expect(await check()).toBe('undefined');
});

test('a failed document can be retried; an uploaded one can be opened and removed', async () => {
  window.open = jest.fn();
  const form = drawForm({ papers: { title: '附件', valueType: 'fileUpload' } });
  const names = () =>
    (form.current?.getData().papers as FileAttachment[] | undefined)?.map(({ fileName }) => fileName);
  const add = (name: string) =>
    pickFiles(screen.getByRole('button', { name: /附件/ }), undefined, [new File([name], name)]);

  gateway.loseResponse('common.upload');
  await add('1.pdf');
  expect(names()).toBeUndefined();
  await press('未上传，重试');
  expect(names()).toEqual(['1.pdf']);
  await add('2.docx');
  expect(names()).toEqual(['1.pdf', '2.docx']);

  await press('1.pdf');
  expect(window.open).toHaveBeenCalledWith(expect.stringMatching(/1\.pdf$/), '_blank', 'noopener');
  await press('删除1.pdf');
  expect(names()).toEqual(['2.docx']);
});

test('cancelling the file picker changes nothing and shows no message', async () => {
  const form = drawForm({ photos: { title: '现场照片', valueType: 'image' } });
  await pick(screen.getByText('上传图片'), '拍照', []);
  expect(form.current?.getData().photos).toBeUndefined();
  expect(toastState.shown).toBeNull();
});

test('an identity card field shows every card that the screen sets, and can be cleared', async () => {
  const form = drawForm({ card: { title: '身份证', valueType: 'idCard', idCardTypes: ['idCardFront'] } });
  const fill = (card: unknown) => act(() => form.current?.setData({ card }));
  const isEmpty = () => screen.queryByRole('button', { name: '删除身份证人像面' }) === null;

  fill({ idCardFront: [{ url: 'https://x/1.png' }] });
  fill({ idCardFront: [{ url: 'https://x/2.png' }] });
  expect(isEmpty()).toBe(false);
  expect(form.current?.getData().card).toEqual({ idCardFront: [{ url: 'https://x/2.png' }] });

  fill([null]);
  expect(isEmpty()).toBe(true);
  expect(form.current?.getData().card).toEqual({ idCardFront: [] });

  await pick(screen.getByRole('button', { name: '身份证人像面' }), '从相册选择', ['3.png']);
  expect(form.current?.getData().card).toMatchObject({ idCardFront: [{ fileName: '3.png' }] });
});
