import { omit } from 'es-toolkit';
import { formatDate } from '@/services/dates';
import type { FormValues } from '@/form/fields';
import { hasOtherPurpose } from '@/modules/component/visit/purposes';
import type { VisitForm, Visit } from '@/modules/component/visit/visits';
import { visitKinds, type VisitType } from '@/modules/component/visit/visitKinds';

/** A record that was picked for a field. */
export interface Picked {
  label?: string;
  value?: string;
}

/** The form's values for a stored visit. Saving also sends back what the form doesn't show. */
export function visitValues(type: VisitType, visit: Visit): FormValues {
  const { target, purposes } = visitKinds[type];
  const { projectId, projectName } = visit;
  return {
    ...visit,
    name: { label: visit[`${target}Name`], value: visit[`${target}Id`] },
    address: visit[`${target}AddressModel`]?.address,
    project: projectId ? { label: projectName, value: projectId } : undefined,
    projectAddress: visit.projectAddressModel?.address,
    visitTime: formatDate(visit.visitTime, 'YYYY-MM-DD HH:mm:00') || undefined,
    visitObjectives: purposes.toFieldValue(visit),
  };
}

interface VisitValues extends Partial<Omit<VisitForm, 'visitObjectives'>> {
  name?: Picked;
  project?: Picked;
  visitObjectives?: unknown;
}

/** Builds the request from the form's values. */
export function visitRequest(type: VisitType, values: FormValues) {
  const { target, hasProject, purposes } = visitKinds[type];
  const sent: VisitValues = omit(values, ['cameAlong']);
  const { name, project, visitObjectives, ...visit } = sent;
  return {
    ...visit,
    type,
    visitObjectiveMsg: hasOtherPurpose(visitObjectives) ? visit.visitObjectiveMsg : undefined,
    ...(hasProject && { projectId: project?.value, projectName: project?.label }),
    [`${target}Id`]: name?.value,
    [`${target}Name`]: name?.label,
    ...purposes.toRequest(visitObjectives),
  };
}
