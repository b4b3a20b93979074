import { renderHook } from '@testing-library/react-native';
import { HeldValues } from '@/form/HeldValues';
import { signerValues, useSignatory } from './useSignatory';

const known = { id: '7', name: '王建国', mobile: '13916000000', idCardNumber: '310104198001011234' };
const held = signerValues(known);

test('somebody known by name only stays when the number is passed over', () => {
  const form = new HeldValues();
  form.setData(signerValues({ name: '沈知行', isPicked: true }));
  const { result } = renderHook(() => useSignatory({ current: form }));
  result.current.onBlur('contractSignerPhone', '');
  expect(form.getData()).toMatchObject({ contractSignerName: '沈知行' });
});

test.each([
  ['contractSignerPhone', '138', { contractSignerId: '7', contractSignerName: '王建国' }],
  ['contractSignerPhone', '', { contractSignerId: undefined, contractSignerName: undefined }],
  [
    'contractSignerIdNumber',
    '31010419',
    { contractSignerId: undefined, contractSignerName: '王建国', contractSignerPhone: '13916000000' },
  ],
  ['contractSignerName', '沈知行', { contractSignerId: undefined, contractSignerPhone: undefined }],
  ['contractSignerName', '王建国 ', { contractSignerId: '7', contractSignerPhone: '13916000000' }],
])('a known signer whose %s becomes "%s"', (field, text, left) => {
  const form = new HeldValues();
  form.setData({ ...held, signer: { ...known, isPicked: true } });
  const { result } = renderHook(() => useSignatory({ current: form }));
  form.setData({ [field]: text });
  result.current.onBlur(field, text);
  expect(form.getData()).toMatchObject(left);
});
