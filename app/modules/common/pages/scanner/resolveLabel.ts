import { api } from '@/api/api';
import { messageOf } from '@/api/messageOf';
import {
  isDeviceLabel,
  type QrCodeError,
  QrCodeScene,
  type QrScanResult,
} from '@/modules/component/device/deviceLabel';
import type { LocationFailure } from '@/platform/LocationFailure';
import { getAmapGeolocation } from '@/services/places/location';

interface Place {
  lat: number;
  lng: number;
}

export interface FoundLabel {
  label: QrScanResult;
  /** Where it was scanned. */
  place: Place;
}

export interface ScanProblem {
  problem: QrCodeError | 'NO_POSITION';
  /** The message for the user; empty for a code that isn't one of ours. */
  message: string;
  failure?: unknown;
}

/** Looks up a scanned or typed code on the server, which also gets the phone's position. */
export async function resolveLabel(
  code: string,
  { scene = QrCodeScene.MERCHANT_CENTER_SCAN, typed = false }: { scene?: string; typed?: boolean } = {},
): Promise<FoundLabel | ScanProblem> {
  if (!isDeviceLabel(code)) {
    return { problem: typed ? 'INPUT_NOT_SUPPORT' : 'SCAN_RESULT_NOT_SUPPORT', message: '' };
  }

  let position;
  try {
    position = await getAmapGeolocation();
  } catch (failure) {
    const [reason] = (failure as Partial<LocationFailure>).location?.locationDetail.split('#') ?? [];
    return { problem: 'NO_POSITION', message: reason || '缺少定位权限', failure };
  }
  const { latitude: lat, longitude: lng } = position ?? {};
  if (!lat || !lng) return { problem: 'NO_POSITION', message: '获取定位失败，请检查定位权限设置再重试' };

  try {
    const asked = { qrcodeContent: code, lat, lng, scene };
    const label = await api.common.qrCode.scan(asked);
    if (!label) throw new Error('加载失败');
    return { label, place: { lat, lng } };
  } catch (failure) {
    return { problem: 'REQUEST_NOT_SUPPORT', message: messageOf(failure), failure };
  }
}
