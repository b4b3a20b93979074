const TEST = '1465937809957933058';
const LIVE = '1470569621894307842';

/** The id of the top category of aerial work machines, by environment. Without an id, no device belongs to it. */
export const DEVICE_HEIGHT_WORKING_ID: Record<string, string | undefined> = {
  pre: LIVE,
  dev: '1435941788341788678',
  test: TEST,
  test1: TEST,
  test2: TEST,
  test3: TEST,
  test4: TEST,
  test5: TEST,
  prod: LIVE,
};
