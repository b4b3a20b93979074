import { differenceBy, unionBy } from 'es-toolkit';
import type { StaffMember } from '@/modules/component/staff/pickNewBd';

const idOf = ({ id }: StaffMember) => id;

/** Merges the user's changes since `opened` into `present`, the list that the server has by now. */
export function mergedBds(
  opened: readonly StaffMember[],
  chosen: readonly StaffMember[],
  present: readonly StaffMember[],
): StaffMember[] {
  const takenOff = differenceBy(opened, chosen, idOf);
  const takenOffElsewhere = differenceBy(opened, present, idOf);
  return unionBy(differenceBy(chosen, takenOffElsewhere, idOf), differenceBy(present, takenOff, idOf), idOf);
}
