import { signedIn } from '@gateway/signedIn';
import { fireEvent, screen } from '@testing-library/react-native';
import { type ReactNode, useState } from 'react';
import { draw } from '@tests/draw';
import { pass } from '@tests/openScreen';
import { pickFiles } from '@tests/pickFiles';
import { press } from '@tests/press';
import { DatePicker, IDUploader, Picker, Uploader } from '.';

type Take = (value: unknown) => void;

/** Draws a field that gets back what it reports. The last report is the result's. */
function open(field: (value: never, take: Take) => ReactNode) {
  const last: { value?: unknown } = {};
  function Owner() {
    const [value, setValue] = useState<unknown>();
    return field(value as never, next => setValue((last.value = next)));
  }
  draw(<Owner />);
  return last;
}

const pressField = async (placeholder: string) => {
  fireEvent.press(screen.getByPlaceholderText(placeholder).parent!.parent!);
  await pass(500);
};

beforeEach(() => {
  jest.useFakeTimers({ now: new Date(2024, 2, 5, 8, 30) });
  URL.createObjectURL = file => `blob:${(file as File).name}`;
});

const chen = { id: '11', realName: '陈志远' };
const region = { id: '1', name: '上海区', users: [chen] };

test('a picker goes down its levels, shows what was picked, and gives it up', async () => {
  const last = open((value, onChange) => (
    <Picker
      title="BD"
      {...{ options: [region], level: 2, childrenKey: 'users', labelKey: 'name', valueKey: 'id' }}
      childrenLabelKey="realName"
      childrenValueKey="id"
      value={value}
      onChange={onChange}
    />
  ));
  await pressField('请选择BD');
  await press('上海区', '陈志远');
  expect(last.value).toEqual({ value: '11', label: '陈志远', data: [[region, chen]] });
  expect(screen.getByDisplayValue('陈志远')).toBeOnTheScreen();
  fireEvent.press(screen.getByLabelText('清除'));
  expect(last.value).toEqual({ value: '', label: '', data: [] });
});

test('without options the owner is asked for them', async () => {
  const pickClickListener = jest.fn();
  open(() => <Picker title="合同" field="contract" pickClickListener={pickClickListener} />);
  await pressField('请选择合同');
  expect(pickClickListener).toHaveBeenCalledWith('contract');
});

test('a time is told in the format of its owner', async () => {
  const last = open((value, onChange) => (
    <DatePicker title="时间" mode="time" format="HH点mm" value={value} onChange={onChange} />
  ));
  await pressField('请选择时间');
  await press('确定');
  expect(last.value).toBe('08点30');
  expect(screen.getByDisplayValue('08点30')).toBeOnTheScreen();
});

const pictures = (...names: string[]) => names.map(name => new File([name], name));

test('files are added up to their limit, and taken out', async () => {
  const gateway = await signedIn();
  const last = open((value, onChange) => (
    <Uploader maxFiles={2} value={value} onChange={change => onChange(change.value)} />
  ));
  gateway.lose('common.upload');
  await pickFiles(screen.getByText('上传文件'), '从相册选择', pictures('1.png'));
  expect(last.value).toBeUndefined();
  await pickFiles(screen.getByText('上传文件'), '从相册选择', pictures('1.png', '2.png'));
  expect(screen.getByRole('button', { name: '上传文件' })).toBeDisabled();
  fireEvent.press(screen.getByLabelText('删除1.png'));
  expect(last.value).toMatchObject([{ fileName: '2.png', extension: 'png' }]);
});

test('another picture takes the place of the one on its side of the card', async () => {
  await signedIn();
  const last = open((value, onChange) => (
    <IDUploader value={value} onChange={change => onChange(change.value)} />
  ));
  await pickFiles(screen.getByLabelText('身份证人像面'), '从相册选择', pictures('1.png'));
  await pickFiles(screen.getByLabelText('1.png'), '从相册选择', pictures('2.png'));
  expect(last.value).toMatchObject({ idCardFront: [{ fileName: '2.png' }] });
  expect(screen.getByLabelText('身份证国徽面')).toBeOnTheScreen();
});
