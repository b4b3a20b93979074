import type { ExitHandover } from './records/SiteDevice';

type Claim = Pick<ExitHandover, 'compensateAmount' | 'compensateReason'>;

/**
 * The compensation claimed from the customer for a device. `by` names the field without which there is no claim: lists
 * need a reason, the confirmation needs an amount.
 */
export function claimText(
  { compensateAmount: amount, compensateReason: reason }: Claim,
  { by, none, zero }: { by: keyof Claim; none: string; /** Shows a claim of 0, too. */ zero?: boolean },
): string {
  if (by === 'compensateAmount' ? !amount : !reason) return none;
  return amount || (zero && amount === 0) ? `${amount} 元（${reason || '不清楚原因'}）` : (reason ?? none);
}
