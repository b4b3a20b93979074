import { act, fireEvent, renderHook, screen } from '@testing-library/react-native';
import { FormStore } from '@/form/FormStore';
import { openScreen, advanceTime } from '@tests/openScreen';
import { signerFields } from './partyFields';
import { signerRequest, signerValues, useSignatory } from './useSignatory';

const known = { id: '7', name: '王建国', mobile: '13916000000', idCardNumber: '310104198001011234' };

type Texts = Partial<Record<`contractSigner${'Name' | 'Phone' | 'IdNumber'}`, string>>;

/** Fills in a signer, enters these texts over their data one after the other, and returns what is sent. */
function sentOf(signer: Parameters<typeof signerValues>[0], ...typed: Texts[]) {
  const form = new FormStore(signerFields({ title: '签署人', needed: '' }));
  form.setData(signerValues(signer));
  const { result } = renderHook(() => useSignatory({ current: form }));
  for (const [field, text] of typed.flatMap(Object.entries<string>)) {
    form.change(field, text);
    result.current.onBlur(field, text);
  }
  return { ...form.getData(), ...signerRequest(form.getData()) };
}

test('a signer without a phone number is kept when the user leaves that field empty', () => {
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
  // Adding a missing value doesn't make it somebody else.
  [{ ...name, ...idNumber }, '7', { idCardNumber: undefined }],
  [{ ...name, ...phone }, undefined, { mobile: undefined, idCardNumber: undefined }],
])('entering %j over a stored signer, in any order, sends the id %s', (texts, id, lacking = {}) => {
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
  // What the user has typed since then is kept.
  [
    { ...phone, ...name },
    { contractSignerId: undefined, ...phone, contractSignerIdNumber: undefined },
  ],
  [
    { ...idNumber, ...name },
    { contractSignerId: undefined, contractSignerPhone: undefined, ...idNumber },
  ],
])('entering %j over a picked signer keeps only what still applies', (texts, left) => {
  // Stored texts may end in blanks.
  const stored = { ...known, mobile: `${known.mobile} `, idCardNumber: `${known.idCardNumber} ` };
  expect(sentOf({ ...stored, isPicked: true }, texts)).toMatchObject(left);
});

test.each([
  ['NewCustomer', { id: '800002', type: 'ENTERPRISE' }, '700002', '13800000001'],
  ['NewMerchant', { id: '200004', property: 'ENTERPRISE' }, '700064', '13800000002'],
] as const)(
  '%s corrects the name of a signer without creating another one',
  async (form, opened, id, mobile) => {
    const { model } = await openScreen(form, opened, mobile);
    // Signers who have verified their identity can't be renamed.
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
