import { signedIn } from '@gateway/signedIn';
import { builtInRegions, serverRegions } from './regions';

test('the built-in table has provinces, cities, and places without districts', () => {
  const { roots, childrenOf } = builtInRegions();
  const below = (code: string) => childrenOf({ code, name: '' }).length;
  expect([roots.length, below('440000'), below('440100'), below('441900'), below('710000')]).toEqual([
    34, 21, 11, 0, 0,
  ]);
});

test('requests the regions from the server only once, and again after a failure', async () => {
  const gateway = await signedIn();
  gateway.loseResponse('common.getAreaTree');
  await expect(serverRegions()).rejects.toThrow();
  const regions = serverRegions();
  expect(serverRegions()).toBe(regions);
  const [province] = await regions;
  expect(province?.children?.[0]).toMatchObject({ parentCode: province?.code });
});
