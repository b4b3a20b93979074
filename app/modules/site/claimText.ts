import type { ExitHandover } from './records/SiteDevice';

type Claim = Pick<ExitHandover, 'compensateAmount' | 'compensateReason'>;

/**
 * What is claimed of the customer for a device. Lists tell of a claim that has a reason; on the sheet that the customer
 * confirms it is the amount that makes one.
 */
export function claimText(
  { compensateAmount: amount, compensateReason: reason }: Claim,
  { by, none, zero }: { by: keyof Claim; none: string; /** A claim of 0 says so. */ zero?: boolean },
): string {
  if (by === 'compensateAmount' ? !amount : !reason) return none;
  return amount || (zero && amount === 0) ? `${amount} 元（${reason || '不清楚原因'}）` : (reason ?? none);
}
