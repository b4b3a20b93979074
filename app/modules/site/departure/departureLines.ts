import type { LoadedDevice, EnterNoticeDevice } from '../records/EnterNoticeDevice';

const ofLine = (devices: readonly LoadedDevice[], { enterNoticeDeviceId }: EnterNoticeDevice) =>
  devices.filter(device => device.enterNoticeDeviceId === enterNoticeDeviceId);

/** The devices loaded for a line so far, and how many are still missing. */
export function lineState(line: EnterNoticeDevice, all: readonly LoadedDevice[]) {
  const devices = ofLine(all, line);
  const taken = devices.map(({ serviceDeviceId }) => serviceDeviceId);
  return {
    devices,
    remaining: (line.num ?? 0) - (line.sendNum ?? 0) - devices.length,
    /** The place that the next device takes. */
    place: line.serviceDeviceId.find(id => !taken.includes(id)),
  };
}

/** Sorts the devices as they are sent: by line, and the latest first within a line. */
export const sortByLine = (
  lines: readonly EnterNoticeDevice[],
  devices: readonly LoadedDevice[],
): LoadedDevice[] => lines.flatMap(line => ofLine(devices, line));
