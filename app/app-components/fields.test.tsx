import { signedIn } from '@gateway/signedIn';
import { fireEvent, screen } from '@testing-library/react-native';
import { type ReactNode, useState } from 'react';
import { renderWithProviders } from '@tests/renderWithProviders';
import { advanceTime } from '@tests/openScreen';
import { pickFiles } from '@tests/pickFiles';
import { press } from '@tests/press';
import { DatePicker, IDUploader, ImageUploader, NumberInput, Picker, SearchInput, Uploader } from '.';

type Take = (value: unknown) => void;

/** Renders a field together with a parent that keeps its value. The result holds the value that was reported last. */
function open(field: (value: never, take: Take) => ReactNode) {
  const last: { value?: unknown } = {};
  function Owner() {
    const [value, setValue] = useState<unknown>();
    return field(value as never, next => setValue((last.value = next)));
  }
  renderWithProviders(<Owner />);
  return last;
}

const pressField = async (placeholder: string) => {
  fireEvent.press(screen.getByPlaceholderText(placeholder).parent!.parent!);
  await advanceTime(500);
};

beforeEach(() => {
  jest.useFakeTimers({ now: new Date(2024, 2, 5, 8, 30) });
  URL.createObjectURL = file => `blob:${(file as File).name}`;
});

const chen = { id: '11', realName: '陈志远' };
const region = { id: '1', name: '上海区', users: [chen] };

test('a picker opens level by level, shows the picked entry, and can be cleared', async () => {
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

test('pressing a picker without options calls pickClickListener', async () => {
  const pickClickListener = jest.fn();
  open(() => <Picker title="合同" field="contract" pickClickListener={pickClickListener} />);
  await pressField('请选择合同');
  expect(pickClickListener).toHaveBeenCalledWith('contract');
});

test('a time is reported in the given format', async () => {
  const last = open((value, onChange) => (
    <DatePicker title="时间" mode="time" format="HH点mm" value={value} onChange={onChange} />
  ));
  await pressField('请选择时间');
  await press('确定');
  expect(last.value).toBe('08点30');
  expect(screen.getByDisplayValue('08点30')).toBeOnTheScreen();
});

test('after a cancelled change, the wheels open at the current value again', async () => {
  const last = open((value, onChange) => <DatePicker title="日期" value={value} onChange={onChange} />);
  await pressField('请选择日期');
  await press('确定');
  await pressField('请选择日期');
  fireEvent.press(screen.getByText('3日'));
  await press('取消');
  await pressField('请选择日期');
  await press('确定');
  expect(last.value).toBe('2024-03-05');
});

test.each([
  ['2024-03-05 14:07:00', 'YYYY-MM-DD', '2024-03-05'],
  ['2024-02-31', 'YYYY-MM-DD', ''],
  ['2024-03-05 14:07', 'HH:mm', ''],
])('the value %s in a field with the format %s is shown as "%s"', (value, format, text) => {
  renderWithProviders(<DatePicker title="时间" format={format} value={value} onChange={jest.fn()} />);
  expect(screen.getByPlaceholderText('请选择时间')).toHaveDisplayValue(text);
});

test('only whole numbers are reported, and steps start from the current value', async () => {
  const onChange = jest.fn();
  renderWithProviders(<NumberInput value={9} max={13} step={3} onChange={onChange} />);
  fireEvent.changeText(screen.getByDisplayValue('9'), '9.5');
  expect(onChange).not.toHaveBeenCalled();
  await press('增加');
  expect(onChange).toHaveBeenLastCalledWith(expect.objectContaining({ value: 12 }));
});

test.each([
  [{ value: 12, max: 13, step: 3 }, ['减少']],
  [{ value: 3, min: 3 }, ['增加']],
  [{}, ['增加']],
  [{ value: 1, step: 0.5 }, []],
  [{ value: 5, disabled: true }, []],
])('a number field with %j has only these buttons enabled: %j', (number, buttons) => {
  renderWithProviders(<NumberInput {...number} />);
  const free = screen.queryAllByRole('button', { disabled: false });
  expect(free.map(({ props }) => props.accessibilityLabel as string)).toEqual(buttons);
});

test('a search input shows what is typed, even if its parent does not update the value', () => {
  renderWithProviders(<SearchInput placeholder="企业" />);
  fireEvent.changeText(screen.getByPlaceholderText('企业'), '宏远');
  expect(screen.getByDisplayValue('宏远')).toBeOnTheScreen();
});

const pictures = (...names: string[]) => names.map(name => new File([name], name));

test('files can be added up to the limit, and removed', async () => {
  const gateway = await signedIn();
  const last = open((value, onChange) => (
    <Uploader maxFiles={2} value={value} onChange={change => onChange(change.value)} />
  ));
  gateway.loseResponse('common.upload');
  await pickFiles(screen.getByText('上传文件'), '从相册选择', pictures('1.png'));
  expect(last.value).toBeUndefined();
  await pickFiles(screen.getByText('上传文件'), '从相册选择', pictures('1.png', '2.png'));
  expect(screen.getByRole('button', { name: '上传文件' })).toBeDisabled();
  fireEvent.press(screen.getByLabelText('删除1.png'));
  expect(last.value).toMatchObject([{ fileName: '2.png', extension: 'png' }]);
});

test('a new picture replaces the old one on the same side of the card', async () => {
  await signedIn();
  const last = open((value, onChange) => (
    <IDUploader value={value} onChange={change => onChange(change.value)} />
  ));
  await pickFiles(screen.getByLabelText('身份证人像面'), '从相册选择', pictures('1.png'));
  await pickFiles(screen.getByLabelText('1.png'), '从相册选择', pictures('2.png'));
  expect(last.value).toMatchObject({ idCardFront: [{ fileName: '2.png' }] });
  expect(screen.getByLabelText('身份证国徽面')).toBeOnTheScreen();
});

test('a disabled picture field takes no more pictures, but its picture can be replaced', async () => {
  await signedIn();
  const onChange = jest.fn();
  const value = [{ fileId: '1', fileName: '1.png' }];
  renderWithProviders(<ImageUploader disabled replaceable maxFiles={2} value={value} onChange={onChange} />);
  expect(screen.queryByLabelText('上传图片')).toBeNull();
  await pickFiles(screen.getByLabelText('1.png'), '从相册选择', pictures('2.png'));
  expect(onChange).toHaveBeenCalledWith({ value: [expect.objectContaining({ fileName: '2.png' })] });
});
