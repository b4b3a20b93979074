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
  /** The hours of a shift, and below how many hours overtime counts as half a shift. */
  machineTeamTime?: number | string | null;
  timeoutInsufficient?: number | string | null;
  otherValuationRemark?: string | null;
}
