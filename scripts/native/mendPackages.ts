import { readFileSync, writeFileSync } from 'node:fs';

interface Mend {
  file: string;
  fault: string;
  mended: string;
  /** How often it stands there. */
  times: number;
}

const IOS = 'ios/ExpoNativeWechatModule.swift';
const ANDROID = 'android/src/main/java/expo/modules/nativewechat';

/** Android has nothing to hand on where a picture's address answers with something else. */
const noPicture = { fault: 'fun onResponse(bitmap: Bitmap)', mended: 'fun onResponse(bitmap: Bitmap?)' };

/** What is wrong in expo-native-wechat. Mended after each install, for as long as the package has the fault. */
const MENDS: Mend[] = [
  {
    // The picture of a card was left out when it had come, and ended the app when it hadn't.
    file: IOS,
    fault: 'if data == nil {',
    mended: 'if UIImage(data: data ?? Data()) != nil {',
    times: 3,
  },
  // A card goes without its picture then, and a picture that is none is not sent: both ended the app.
  { file: `${ANDROID}/ExpoNativeWechatUtils.kt`, ...noPicture, times: 1 },
  { file: `${ANDROID}/ExpoNativeWechatModule.kt`, ...noPicture, times: 4 },
  {
    file: `${ANDROID}/ExpoNativeWechatModule.kt`,
    fault: 'WXImageObject(bitmap)',
    mended:
      'WXImageObject(bitmap ?: return sendEvent("ResponseData", bundleOf("id" to params.id, "success" to false)))',
    times: 1,
  },
  {
    // Any app can send what WeChat's answers come by, with anything in it or nothing.
    file: `${ANDROID}/ExpoNativeWechatModule.kt`,
    fault: 'handleIntent(intent.extras!!["intent"] as Intent?)',
    mended: 'runCatching { handleIntent(intent.extras!!["intent"] as Intent) }',
    times: 1,
  },
];

for (const { file, fault, mended, times } of MENDS) {
  const path = `node_modules/expo-native-wechat/${file}`;
  const code = readFileSync(path, 'utf8').replaceAll(fault, mended);
  if (code.split(mended).length - 1 !== times) {
    throw new Error(`${path} has changed. Does it still need to be mended? See scripts/native/mendWechat.ts`);
  }
  writeFileSync(path, code);
}
