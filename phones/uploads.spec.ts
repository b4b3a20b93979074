import { expect } from '@playwright/test';
import type { System } from './buildBundles';
import { FOLDERS } from './Files';
import { test } from './journey';
import type { Phone } from './Phone';

/** What the album returns for a photo and a screenshot. Only on an iPhone can the app choose the format. */
const albumOf = (system: System, form: string) => ({
  canceled: false,
  assets:
    system === 'ios'
      ? [
          form === 'compatible'
            ? { uri: 'file:///album/1.jpg', fileName: '签字.jpg', mimeType: 'image/jpeg' }
            : { uri: 'file:///album/1.heic', fileName: '签字.heic', mimeType: 'image/heic' },
          { uri: 'file:///album/2.png', fileName: '截屏.png', mimeType: 'image/png' },
        ]
      : [
          { uri: 'file:///album/1.jpeg', fileName: '签字.heic', mimeType: 'image/heic' },
          { uri: 'file:///album/2.png', fileName: '截屏.png', mimeType: 'image/png' },
        ],
});

const openBill = (phone: Phone) =>
  phone.app.$navigate('BillConfirm', {
    billId: '610002',
    isCustomer: true,
    billCycle: '2026-11',
    billDay: 5,
  });

test('the user picks a picture and a PDF, and submits them', async ({ system, turnOn }) => {
  const phone = turnOn({
    'ExponentImagePicker.launchImageLibraryAsync': (options: { preferredAssetRepresentationMode: string }) =>
      phone.windows.show(albumOf(system, options.preferredAssetRepresentationMode)),
    'ExpoDocumentPicker.getDocumentAsync': () =>
      phone.windows.show({ canceled: false, assets: [{ uri: 'file:///files/2.pdf', name: '账单.pdf' }] }),
  });
  for (const name of ['1.jpg', '1.jpeg', '2.png']) phone.files.add(`/album/${name}`, 'picture');
  phone.files.add('/files/2.pdf', '%PDF');
  await phone.signIn();
  openBill(phone);

  await phone.press('上传文件');
  await phone.press('从相册选择');
  await phone.find('签字.jpg');
  await phone.find('截屏.png');
  await phone.press('上传文件');
  await phone.press('选择PDF文件');
  await phone.find('账单.pdf');

  await phone.press('请选择日期');
  await phone.press('确定');
  await phone.press('确认并提交审批');
  await phone.find('提交成功');
});

test('a form can only be saved once the phone has prepared the chosen photos, or the user has given them up', async ({
  system,
  turnOn,
}) => {
  const ready: ((choice: object) => void)[] = [];
  let former: Promise<unknown> = Promise.resolve();
  const phone = turnOn({
    // Android doesn't open the album again before it has read the photos that were chosen last.
    'ExponentImagePicker.launchImageLibraryAsync': async () => {
      if (system === 'android') await former;
      return (former = new Promise(done => ready.push(done)));
    },
  });
  const choose = async () => {
    await phone.press('上传图片');
    await phone.press('从相册选择');
    await phone.advanceTime(1000);
  };
  const photo = (name: string) => ({
    canceled: false,
    assets: [{ uri: 'file:///album/1.jpg', fileName: name }],
  });
  phone.files.add('/album/1.jpg', 'picture');
  await phone.signIn({ mobile: '13800000002' });
  phone.app.$navigate('NewWarehouse', { id: '210001' });

  await choose();
  await phone.press('保存');
  await phone.find('上传仓库图片还没有准备好，请稍候，或点击上传处放弃');
  await phone.press('上传图片');
  await phone.press('继续等待');
  ready[0]!(photo('大门.jpg'));
  await phone.find('大门.jpg');

  await choose();
  await phone.press('上传图片');
  await phone.find('放弃');
  ready[1]!(photo('太晚.jpg'));
  await phone.press('放弃');
  await choose();
  await phone.press('上传图片');
  await phone.press('放弃');
  await choose();
  ready[2]!(photo('太晚.jpg'));
  await phone.advanceTime(1000);
  // After the user has closed the album without a choice, it doesn't open again by itself.
  ready[3]!({ canceled: true });
  await phone.advanceTime(1000);
  expect(ready).toHaveLength(4);
  await choose();
  ready[4]!(photo('围墙.jpg'));
  await phone.find('围墙.jpg');
  expect(phone.screen.find('太晚.jpg')).toBeUndefined();
  await phone.press('保存');
  await phone.find('编辑仓库成功！');
});

test('a message appears when a photo cannot be read', async ({ turnOn }) => {
  const phone = turnOn({
    'ExponentImagePicker.launchImageLibraryAsync': () => Promise.reject(new Error('Failed to read image')),
  });
  await phone.signIn();
  openBill(phone);
  await phone.press('上传文件');
  await phone.press('从相册选择');
  await phone.find('无法读取照片。如果照片还在云端，请联网后重试');
});

test('the app deletes its copies of picked files at the next start, but keeps files that were viewed', async ({
  system,
  turnOn,
}) => {
  const phone = turnOn();
  const { CacheDir } = FOLDERS[system];
  for (const path of ['ImagePicker/1.jpg', 'DocumentPicker/2.pdf', 'pictures/3', '4.pdf']) {
    phone.files.add(`${CacheDir}/${path}`, '');
  }
  await phone.signIn();
  expect(phone.files.paths).toEqual([`${CacheDir}/pictures/3`, `${CacheDir}/4.pdf`]);
});
