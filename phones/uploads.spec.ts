import { test } from './journey';

test('a picture and a PDF are picked from the sheet and handed in', async ({ turnOn }) => {
  const phone = turnOn({
    'ExponentImagePicker.launchImageLibraryAsync': () =>
      phone.windows.show({ canceled: false, assets: [{ uri: 'file:///album/1.jpg', fileName: '签字.jpg' }] }),
    'ExpoDocumentPicker.getDocumentAsync': () =>
      phone.windows.show({ canceled: false, assets: [{ uri: 'file:///files/2.pdf', name: '账单.pdf' }] }),
  });
  phone.files.add('/album/1.jpg', 'JPEG');
  phone.files.add('/files/2.pdf', '%PDF');
  await phone.signIn();
  phone.app.$navigate('BillConfirm', {
    billId: '610002',
    isCustomer: true,
    billCycle: '2026-11',
    billDay: 5,
  });

  await phone.press('上传文件');
  await phone.press('从相册选择');
  await phone.find('签字.jpg');
  await phone.press('上传文件');
  await phone.press('选择PDF文件');
  await phone.find('账单.pdf');

  await phone.press('请选择日期');
  await phone.press('确定');
  await phone.press('确认并提交审批');
  await phone.find('提交成功');
});
