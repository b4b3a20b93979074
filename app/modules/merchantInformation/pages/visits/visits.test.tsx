import { act, fireEvent, screen } from '@testing-library/react-native';
import { date, time } from '@gateway/model/clock';
import { signedIn } from '@gateway/signedIn';
import { visitKinds } from '@/modules/component/visit/visitKinds';
import { mayEdit } from '@/modules/component/visit/visits';
import { openScreen, openScreens, pass } from '@tests/openScreen';
import { pickFiles } from '@tests/pickFiles';
import { standAt } from '@tests/standAt';

const press = async (name: string, role: 'button' | 'radio' | 'menuitem' = 'button') => {
  fireEvent.press(screen.getAllByRole(role, { name }).at(-1)!);
  await pass(1000);
};
const pressText = async (text: string) => {
  fireEvent.press(screen.getAllByText(text).at(-1)!);
  await pass(1000);
};
const enter = (title: string, text: string) =>
  fireEvent.changeText(screen.getByPlaceholderText(`填写${title}`), text);

beforeEach(() => {
  URL.createObjectURL = () => 'blob:site';
});

test('a visit in person needs a purpose, a place and a picture taken there', async () => {
  standAt();
  const { model } = await openScreen('NewVisit', {
    type: 'PROJECT',
    projectId: '300002',
    projectName: '西湖区安置房工程',
  });
  const refused = async (message: string) => {
    await press('提交');
    expect(screen.getAllByText(message).length).toBeGreaterThan(0);
  };

  await refused('拜访目的信息未完善');
  await pressText('请选择拜访目的');
  await press('其他', 'menuitem');
  await press('确定');
  await refused('拜访目的说明信息未完善');
  enter('拜访目的说明', '看道路');
  enter('描述/总结', '东门可进25吨汽车吊');
  await refused('请定位当前位置后再尝试提交！');
  standAt({ latitude: 30.28, longitude: 120.13 });
  await press('所在位置');
  await refused('照片（上门拜访只能现场拍照！）信息未完善');
  await pickFiles(screen.getByText('上传图片'), '拍照', [new File(['1'], '1.png', { type: 'image/png' })]);
  await press('提交');

  expect(openScreens()).toEqual(['Start', 'VisitDetails']);
  expect(model.visits.all[0]).toMatchObject({
    targetId: '300002',
    purposes: ['OTHER'],
    visitObjectiveMsg: '看道路',
    addressModel: { lat: 30.28 },
    pictures: [{ fileName: '1.png' }],
  });
});

test('an old visit can still be changed, by telephone without a picture', async () => {
  standAt({ latitude: 30.28, longitude: 120.13 });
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

  gateway.lose('visit.visitCustomerDetails');
  act(() => $navigate('NewVisit', { type: 'CUSTOMER', id: visit.id }));
  await pass(500);
  expect(screen.queryByRole('button', { name: '提交' })).toBeNull();
  await press('刷新');
  enter('描述/总结', '改约下周');
  await press('电话拜访', 'radio');
  await press('提交');
  expect(screen.getByText('编辑成功')).toBeOnTheScreen();
  expect(visit).toMatchObject({ summary: '改约下周', visitMode: 'PHONE', nextVisitTime: date(-30) });
  await press('返回');
  expect(screen.getByText('改约下周')).toBeOnTheScreen();
});

test('who made a visit may change it, also where the server writes their id as a number in one place only', async () => {
  await signedIn();
  const { codes } = visitKinds.CUSTOMER;
  expect(mayEdit({ creatorId: 1001 }, codes.edit)).toBe(true);
  expect(mayEdit({ creatorId: 1005 }, codes.edit)).toBe(false);
});

test('merchants are looked for by purpose and sub-purpose', () => {
  const { query } = visitKinds.TENANT.purposes.filter;
  expect(query({ value: '12', parentId: '1' } as never)).toEqual({
    visitPurposeId: '1',
    visitSubPurposeId: '12',
  });
  expect(query(undefined as never)).toEqual({ visitPurposeId: undefined, visitSubPurposeId: undefined });
});
