import { Platform, Share } from 'react-native';
import { openShareSheet } from './shareSheet';

const url = 'https://files.example/1';

test.each([
  ['ios', { url }, { url }],
  ['ios', { message: '请查收', url }, { message: '请查收', url }],
  ['android', { url }, { message: url }],
  ['android', { message: '请查收', url }, { message: `请查收 ${url}` }],
  ['android', { message: `请查收${url}`, url }, { message: `请查收${url}` }],
] as const)('shares an address once, without an empty text: %s, %j', async (system, content, shared) => {
  jest.replaceProperty(Platform, 'OS', system);
  const share = jest.spyOn(Share, 'share').mockResolvedValue({ action: 'sharedAction' });
  await openShareSheet(content);
  expect(share).toHaveBeenLastCalledWith(shared);
});
