import { act, fireEvent, screen } from '@testing-library/react-native';
import { openScreen, openScreenNames, advanceTime } from '@tests/openScreen';
import { fill, press } from '@tests/press';
import { mockLocation } from '@tests/mockLocation';

test('regions only change when the user confirms, not when they go back', async () => {
  await openScreen('NewWarehouse', { id: '210001', tenantId: '200001' }, '13800000002');
  const addBeijing = () => press(/租赁覆盖区域/, '北京市', '全部');

  await addBeijing();
  await press('返回');
  expect(screen.queryByText('北京市')).toBeNull();

  await addBeijing();
  await press('确定');
  expect(screen.getAllByText('北京市')).not.toHaveLength(0);
});

test('a new warehouse starts with the user’s position, and only an empty warehouse can be deleted', async () => {
  mockLocation({ latitude: 31.2219, longitude: 121.5447 });
  const { model } = await openScreen('MerchantWarehouseListPage', { id: '200001' }, '13800000002');
  act(() => $navigate('NewWarehouse', { tenantId: '200001' }));
  await advanceTime(500);
  fill('填写仓库名称', '花木仓库');
  await press(/租赁覆盖区域/, '浙江省', '全部', '确定', '保存');
  expect(openScreenNames()).toEqual(['Start', 'MerchantWarehouseListPage', 'WarehouseDetails']);
  expect(model.warehouses.all[0]).toMatchObject({
    merchantId: '200001',
    name: '花木仓库',
    addr: { districtName: '浦东新区', lat: 31.2219 },
    regions: [{ name: '浙江省' }],
  });

  const remove = () => press('删除', '确定');
  await remove();
  expect(openScreenNames()).toEqual(['Start', 'MerchantWarehouseListPage']);
  expect(screen.queryByText('花木仓库')).toBeNull();
  await remove();
  expect(screen.getByText('仓库中还有设备，不能删除')).toBeOnTheScreen();
  expect(screen.getByText('徐汇区1号仓库')).toBeOnTheScreen();
});

test('the details show the address that the user has typed', async () => {
  await openScreen('NewWarehouse', { id: '210001', tenantId: '200001' }, '13800000002');
  fireEvent.changeText(screen.getByDisplayValue('宜山科创园'), '宜山科创园南门5号库');
  await press('保存');
  expect(screen.getByText(/^宜山科创园南门5号库/)).toBeOnTheScreen();
});
