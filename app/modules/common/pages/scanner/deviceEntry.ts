import type { FoundLabel } from './resolveLabel';

/** In whose name a device is scanned. */
export interface ScanningMerchant {
  merchantId?: string;
  merchantName?: string;
  contractSignerPhone?: string;
  contractSignerName?: string;
}

/** As the statistics know a device entry that began with a scan. */
const AFTER_SCAN = 1;

/** What a device is entered with after its label was scanned. One of another merchant may only be looked at. */
export function deviceEntry(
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
