import { act, fireEvent, renderHook, screen } from '@testing-library/react-native';
import { FormStore } from '@/form/FormStore';
import { openScreen, advanceTime } from '@tests/openScreen';
import { signerRequest, signerValues, useSignatory } from './useSignatory';

const known = { id: '7', name: '王建国', mobile: '13916000000', idCardNumber: '310104198001011234' };

type Texts = Partial<Record<`contractSigner${'Name' | 'Phone' | 'IdNumber'}`, string>>;

/** What is sent of somebody over whom these texts were entered, one after the other. */
function sentOf(signer: Parameters<typeof signerValues>[0], ...typed: Texts[]) {
  const form = new FormStore();
  form.setData(signerValues(signer));
  const { result } = renderHook(() => useSignatory({ current: form }));
  for (const [field, text] of typed.flatMap(Object.entries<string>)) {
    form.change(field, text);
    result.current.onBlur(field, text);
  }
  return { ...form.getData(), ...signerRequest(form.getData()) };
}

test('somebody known by name only stays when the number is passed over', () => {
  const sent = sentOf({ name: '沈知行', isPicked: true }, { contractSignerPhone: '' });
  expect(sent).toMatchObject({ contractSignerName: '沈知行' });
});

const phone = { contractSignerPhone: '138' };
const idNumber = { contractSignerIdNumber: '3101' };
const name = { contractSignerName: '沈知行' };

test.each<[Texts, string | undefined, Partial<typeof known>?]>([
  [name, '7'],
  [phone, '7'],
  [idNumber, undefined],
  [{ contractSignerIdNumber: '' }, '7'],
  [{ ...name, ...phone }, undefined],
  [{ ...name, ...idNumber }, undefined],
  [{ ...name, contractSignerIdNumber: '' }, undefined],
  // What was missing is added.
  [{ ...name, ...idNumber }, '7', { idCardNumber: undefined }],
  [{ ...name, ...phone }, undefined, { mobile: undefined, idCardNumber: undefined }],
])('a stored signer over whom %j is entered, in any order, is sent as %s', (texts, id, lacking = {}) => {
  const signer = { ...known, ...lacking };
  const back = { contractSignerName: known.name, contractSignerPhone: known.mobile };
  const reversed = Object.fromEntries(Object.entries(texts).reverse());
  for (const typed of [[texts], [reversed], [{ ...phone, ...name }, back, texts]]) {
    expect(sentOf(signer, ...typed).contractSignerId).toBe(id);
  }
});

test.each<[Texts, object]>([
  [{ contractSignerPhone: '138' }, { contractSignerId: '7', contractSignerName: '王建国' }],
  [{ contractSignerPhone: '' }, { contractSignerId: undefined, contractSignerName: undefined }],
  [
    { contractSignerIdNumber: '31010419' },
    { contractSignerId: undefined, contractSignerName: '王建国', contractSignerPhone: '13916000000' },
  ],
  [name, { contractSignerId: undefined, contractSignerPhone: undefined, contractSignerIdNumber: undefined }],
  [{ contractSignerName: '王建国 ' }, { contractSignerId: '7', contractSignerPhone: '13916000000' }],
  // What was typed since stays.
  [
    { ...phone, ...name },
    { contractSignerId: undefined, ...phone, contractSignerIdNumber: undefined },
  ],
  [
    { ...idNumber, ...name },
    { contractSignerId: undefined, contractSignerPhone: undefined, ...idNumber },
  ],
])('a picked signer over whom %j is entered', (texts, left) => {
  expect(sentOf({ ...known, isPicked: true }, texts)).toMatchObject(left);
});

test.each([
  ['NewCustomer', { id: '800002', type: 'ENTERPRISE' }, '700002', '13800000001'],
  ['NewMerchant', { id: '200004', property: 'ENTERPRISE' }, '700064', '13800000002'],
] as const)(
  '%s corrects the name of a signer, who stays the same person',
  async (form, opened, id, mobile) => {
    const { model } = await openScreen(form, opened, mobile);
    // Who has proved who they are keeps the name.
    for (const party of [...model.enterprises.all, ...model.signers.all]) party.realNameAuth = 'UN_VERIFIED';
    act(() => $replace(form, opened));
    await advanceTime(500);
    const signer = { ...model.signers.get(id) };
    const count = model.signers.all.length;
    fireEvent.changeText(screen.getByDisplayValue(signer.name), '沈知行');
    fireEvent(screen.getByDisplayValue('沈知行'), 'blur');
    fireEvent(screen.getByDisplayValue(signer.idCardNumber!), 'blur');
    await advanceTime(500);
    expect(screen.queryByText('该签署人已存在')).toBeNull();

    fireEvent.press(screen.getByText('保存'));
    await advanceTime(1000);
    expect(model.signers.get(id)).toEqual({ ...signer, name: '沈知行' });
    expect(model.signers.all).toHaveLength(count);
  },
);
