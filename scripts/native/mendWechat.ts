import { readFileSync, writeFileSync } from 'node:fs';

/**
 * On an iPhone, expo-native-wechat leaves out the picture of a card when it has come, and breaks down when it hasn't.
 * Mended after each install, for as long as the package has the fault.
 */
const FILE = 'node_modules/expo-native-wechat/ios/ExpoNativeWechatModule.swift';
const FAULT = 'if data == nil {';
const MENDED = 'if UIImage(data: data ?? Data()) != nil {';
/** Links, videos and mini programs. */
const CARDS = 3;

const code = readFileSync(FILE, 'utf8').replaceAll(FAULT, MENDED);
if (code.split(MENDED).length - 1 !== CARDS) {
  throw new Error(
    `${FILE} has changed. Does it send the pictures of cards now? See scripts/native/mendWechat.ts`,
  );
}
writeFileSync(FILE, code);
