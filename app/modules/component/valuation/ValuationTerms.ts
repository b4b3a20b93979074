/** How days of entry and exit, shifts and operators are charged. Times are "HH:mm". */
export interface ValuationTerms {
  dryEntryRuleTimeBefore?: string | null;
  dryEntryRuleTimeAfter?: string | null;
  dryExitRuleTimeBefore?: string | null;
  dryExitRuleTimeAfter?: string | null;
  wetEntryRuleTimeBefore?: string | null;
  wetEntryRuleTimeAfter?: string | null;
  wetExitRuleTimeBefore?: string | null;
  wetExitRuleTimeAfter?: string | null;
  /** A code of FOOD_BED_TYPE. */
  machineTeamFoodBedType?: string | null;
  /** Hours of one shift, and how many of them count as half a shift. */
  machineTeamTime?: number | string | null;
  timeoutInsufficient?: number | string | null;
  otherValuationRemark?: string | null;
}
