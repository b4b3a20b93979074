import { act, fireEvent, screen } from '@testing-library/react-native';
import { date, time } from '@gateway/model/clock';
import { signedIn } from '@gateway/signedIn';
import { FormStore } from '@/form/FormStore';
import { visitKinds } from '@/modules/component/visit/visitKinds';
import { mayEdit } from '@/modules/component/visit/visits';
import { openScreen, openScreenNames, advanceTime } from '@tests/openScreen';
import { pickFiles } from '@tests/pickFiles';
import { fill, press } from '@tests/press';
import { mockLocation } from '@tests/mockLocation';
import { visitFields } from './visitFields';

beforeEach(() => {
  URL.createObjectURL = () => 'blob:site';
});

test('a visit in person needs a purpose, a place and a picture taken there', async () => {
  mockLocation();
  const { model } = await openScreen('ProjectDetails', { id: '300002' });
  await press('添加拜访记录');
  const refused = async (message: string) => {
    await press('提交');
    expect(screen.getAllByText(message).length).toBeGreaterThan(0);
  };

  await refused('拜访目的信息未完善');
  await press('请选择拜访目的');
  // By its role, as the form shows another 其他 for the way of visiting.
  fireEvent.press(screen.getByRole('menuitem', { name: '其他' }));
  await press('确定');
  await refused('拜访目的说明信息未完善');
  fill('填写拜访目的说明', '看道路');
  fill('填写描述/总结', '东门可进25吨汽车吊');
  await refused('请定位当前位置后再尝试提交！');
  mockLocation({ latitude: 30.28, longitude: 120.13 });
  await press('所在位置');
  await refused('照片（上门拜访只能现场拍照！）信息未完善');
  await pickFiles(screen.getByText('上传图片'), '拍照', [new File(['1'], '1.png', { type: 'image/png' })]);
  await press('提交');

  expect(openScreenNames()).toEqual(['Start', 'ProjectDetails', 'VisitDetails']);
  expect(model.visits.all[0]).toMatchObject({
    targetId: '300002',
    purposes: ['OTHER'],
    visitObjectiveMsg: '看道路',
    addressModel: { lat: 30.28 },
    pictures: [{ fileName: '1.png' }],
  });
});

test('an old visit can still be edited, and needs no photo if it is changed to a phone call', async () => {
  mockLocation({ latitude: 30.28, longitude: 120.13 });
  const gateway = await openScreen('VisitTabList');
  const visit = gateway.model.visits.all.find(
    ({ type, creatorId }) => type === 'CUSTOMER' && creatorId === '1001',
  )!;
  Object.assign(visit, {
    visitTime: time(-40),
    nextVisitTime: date(-30),
    pictures: [],
    addressModel: undefined,
  });

  gateway.loseResponse('visit.visitCustomerDetails');
  act(() => $navigate('NewVisit', { type: 'CUSTOMER', id: visit.id }));
  await advanceTime(500);
  expect(screen.queryByRole('button', { name: '提交' })).toBeNull();
  await press('刷新');
  fill('填写描述/总结', '改约下周');
  await press('电话拜访', '提交');
  expect(screen.getByText('编辑成功')).toBeOnTheScreen();
  expect(visit).toMatchObject({ summary: '改约下周', visitMode: 'PHONE', nextVisitTime: date(-30) });
  await press('返回');
  expect(screen.getByText('改约下周')).toBeOnTheScreen();
});

test('a visit to a merchant has sub-purposes, and is at the top of the tab where it was started', async () => {
  mockLocation({ latitude: 31.11, longitude: 121.38 });
  const { model } = await openScreen('VisitTabList', undefined, '13800000002');
  await press('商户拜访', '更多操作', '拜访商户');
  await press('请选择拜访商户', '上海联创机械租赁有限公司');
  await press('请选择拜访目的', '洽谈签约', '核实设备', '现场验机', '确定', '电话拜访');
  fill('填写描述/总结', '下周一签框架合同');
  await press('提交');
  expect(model.visits.all[0]).toMatchObject({ type: 'TENANT', targetId: '200001', purposes: ['12', '21'] });
  await press('返回');
  expect(screen.getByText('下周一签框架合同')).toBeOnTheScreen();
});

test.each([
  ['CustomerDetails', '拜访', 'CUSTOMER'],
  ['MerchantDetails', '拜访', 'TENANT'],
  ['ProjectDetails', '拜访记录', 'PROJECT'],
] as const)('%s only lists its own visits, and opens their details', async (name, tab, type) => {
  const { model } = await openScreen('VisitTabList', undefined, '13800000003');
  const visits = model.visits.all.filter(visit => visit.type === type);
  const { id, targetId } = visits.at(-1)!;
  for (const visit of visits.filter(other => other.targetId !== targetId)) visit.summary = '在别处';
  model.visits.change(id, { summary: '在这里' });
  act(() => $navigate(name, { id: targetId }));
  await advanceTime(500);
  await press(tab);
  expect(screen.queryByText('在别处')).toBeNull();
  await press('在这里');
  expect(screen.getByText(`BF${id}`)).toBeOnTheScreen();
});

test('the contact of a merchant isn’t kept for the next one, even if the name ends in a blank', () => {
  const opening = { type: 'TENANT', isSettled: false, now: '2026-01-01 08:00' } as const;
  const form = new FormStore(visitFields(opening)({}, {}));
  form.change('name', { value: '1', property: 'ENTERPRISE', contacts: '王建国 ' });
  expect(form.getData()).toMatchObject({ visitor: '王建国' });
  form.change('name', { value: '2', property: 'ENTERPRISE' });
  expect(form.getData()).toMatchObject({ visitor: '' });
});

test('the creator of a visit may edit it, even if the server sends their id as a number', async () => {
  await signedIn();
  const { codes } = visitKinds.CUSTOMER;
  expect(mayEdit({ creatorId: 1001 }, codes.edit)).toBe(true);
  expect(mayEdit({ creatorId: 1005 }, codes.edit)).toBe(false);
});

test('visits to merchants are filtered by purpose and sub-purpose', () => {
  const { query } = visitKinds.TENANT.purposes.filter;
  expect(query({ value: '12', parentId: '1' } as never)).toEqual({
    visitPurposeId: '1',
    visitSubPurposeId: '12',
  });
  expect(query(undefined as never)).toEqual({ visitPurposeId: undefined, visitSubPurposeId: undefined });
});
