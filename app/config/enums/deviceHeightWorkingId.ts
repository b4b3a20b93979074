const TEST = '1465937809957933058';
const LIVE = '1470569621894307842';

/** The top category of aerial work machines in each environment's data. Where there is none, no device is one. */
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
