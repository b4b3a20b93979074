import { act, fireEvent, screen } from '@testing-library/react-native';
import { SELECT_TYPE } from '@/modules/component/selectList/SELECT_TYPE';
import { openScreen, openScreenNames, advanceTime } from '@tests/openScreen';
import { pickFiles } from '@tests/pickFiles';
import { fill, press } from '@tests/press';
import { mockLocation } from '@tests/mockLocation';

beforeEach(() => mockLocation({ latitude: 30.28, longitude: 120.13 }));

async function fillIn(name: string) {
  fill('填写工程名称', name);
  await press('选择建筑领域', '水利', '选择施工阶段', '主体施工');
}

test('the list only shows the user’s own projects until the filter is turned off', async () => {
  await openScreen('ProjectList');
  expect(screen.queryByText('徐汇区产业园二期工程')).toBeNull();
  await press('仅看我创建的');
  expect(screen.getByText('徐汇区产业园二期工程')).toBeOnTheScreen();
});

test('a new project starts with the user’s position, and collapsed fields are validated as well', async () => {
  const { model } = await openScreen('NewProject');
  await fillIn('欧阳路泵站');
  await press('其他信息');
  fill('预计单期投资规模', '0.001');
  await press('其他信息');
  expect(screen.queryByText('单期投资规模')).toBeNull();
  await press('保存');
  expect(screen.getAllByText('单期投资规模最多保留2位小数')).toHaveLength(2);

  fill('预计单期投资规模', '999999999.99');
  await press('保存');
  expect(openScreenNames()).toEqual(['Start', 'ProjectDetails']);
  expect(screen.getByText('999999999.99 亿')).toBeOnTheScreen();
  const { cityName, districtName } = model.projects.all[0]!.projectAddr;
  expect([cityName, districtName]).toEqual(['杭州市', '西湖区']);
});

test('a failed upload in a collapsed section is reported when saving', async () => {
  URL.createObjectURL = () => 'blob:1';
  const { model, loseResponse } = await openScreen('NewProject');
  await fillIn('欧阳路泵站');
  await press('其他信息');
  loseResponse('common.upload');
  await pickFiles(screen.getByText('上传图片'), '从相册选择', [new File(['1'], '1.png')]);
  await press('其他信息');
  expect(screen.queryByText('未上传')).toBeNull();
  await press('保存');
  expect(openScreenNames()).toEqual(['Start', 'NewProject']);
  expect(screen.getAllByText('工程图片尚未上传，请重试或删除')).toHaveLength(2);

  await press('重试', '其他信息', '保存');
  expect(model.projects.all[0]?.pictures).toMatchObject([{ fileName: '1.png' }]);
});

test('a project created from a selection list is selected at once, and the list closes as well', async () => {
  const chosen = jest.fn();
  const { model } = await openScreen('SelectListPage', {
    type: { ...SELECT_TYPE.pagedProject, acceptNewProject: true },
    selectListener: chosen,
  });
  await press('新增工程');
  await fillIn('欧阳路泵站');
  await press('保存');
  const id = model.projects.all[0]?.id;
  expect(chosen).toHaveBeenCalledWith(expect.objectContaining({ id, label: '欧阳路泵站' }));
  expect(openScreenNames()).toEqual(['Start']);
});

test('a customer can be linked to a project, and the link can be edited and deleted', async () => {
  const { model } = await openScreen('CustomerProjectRel', { customerId: '800002' });
  await press('请选择工程', '西湖区安置房工程', '请选择客户身份', '劳务方', '提交');
  const link = model.customerProjects.all[0]!;
  expect(link).toMatchObject({ customerInfoId: '800002', projectInfoId: '300002', customerType: 'LABOUR' });

  act(() => $navigate('CustomerDetails', { id: '800002' }));
  await advanceTime(500);
  await press('工程');
  fireEvent.press(screen.getAllByText('编辑')[0]!);
  await advanceTime(1000);
  fill('填写备注', '只做夜班');
  await press('提交');
  expect(link).toMatchObject({ projectInfoId: '300002', customerType: 'LABOUR', remark: '只做夜班' });

  const others = model.customerProjects.all.filter(other => other !== link);
  fireEvent.press(screen.getAllByRole('button', { name: '删除' })[0]!);
  await advanceTime(1000);
  await press('确定');
  expect(model.customerProjects.all).toEqual(others);
  expect(screen.queryByText('只做夜班')).toBeNull();
});
