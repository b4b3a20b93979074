import type { FoundLabel } from './resolveLabel';

/** The merchant for whom a device is scanned. */
export interface ScanningMerchant {
  merchantId?: string;
  merchantName?: string;
  contractSignerPhone?: string;
  contractSignerName?: string;
}

/** The analytics code for a device form that was opened by a scan. */
const AFTER_SCAN = 1;

/** The parameters of `DeviceInfoEntry` for a scanned label. Another merchant's device is read-only. */
export function deviceFormParams(
  { label, place }: FoundLabel,
  { merchantId, merchantName, contractSignerPhone, contractSignerName }: ScanningMerchant,
) {
  const owner = label.boundData?.merchantId;
  return {
    ...label,
    id: label.boundData?.id,
    merchantId,
    merchantName,
    contractSignerPhone,
    contractSignerName,
    onlyView: !!owner && owner !== merchantId,
    location: place,
    enterType: AFTER_SCAN,
  };
}
