import { omit } from 'es-toolkit';
import type { Visit as VisitReply } from '@/modules/component/visit/visits';
import type { Call } from '../../Area';
import { dictText } from '../referenceData/dictionaries';
import { findUser } from '../people/users';
import { merchantPurposes, purposeIdsOf } from './merchantPurposes';
import type { Visit } from './Visit';
import { type VisitTarget, visitTargets } from './visitTargets';

/** The purposes of a visit to a merchant, which have two levels. */
function merchantPurposesOf({ purposes }: Visit) {
  const chosen = merchantPurposes
    .flatMap(({ children = [] }) => children)
    .filter(({ id }) => purposes.includes(id));
  return {
    visitPurposeId: purposeIdsOf(purposes),
    visitSubPurposeId: chosen.map(({ id }) => id).join(','),
    visitPurposeDesc: chosen.map(({ name }) => name).join('，'),
  };
}

const objectivesOf = ({ type, purposes }: Visit) => ({
  visitObjectives: purposes,
  objectModels: purposes.map(visitObjective => ({
    visitObjective,
    visitObjectiveDesc: dictText(`VISIT_${type}_OBJECTIVE`, visitObjective),
  })),
});

type TargetFields = Partial<Record<`${VisitTarget['prefix']}${'Id' | 'Name'}`, string>>;

/** A visit as lists and details show it. */
export const visitRecord =
  (call: Call) =>
  (visit: Visit): VisitReply => {
    const { targetId, projectId } = visit;
    const { prefix, find } = visitTargets[visit.type];
    const { name, address } = find(call, targetId);
    const target: TargetFields = { [`${prefix}Id`]: targetId, [`${prefix}Name`]: name };
    const project = projectId ? visitTargets.PROJECT.find(call, projectId) : undefined;
    return {
      ...omit(visit, ['targetId', 'purposes']),
      ...(visit.type === 'TENANT' ? merchantPurposesOf(visit) : objectivesOf(visit)),
      code: `BF${visit.id}`,
      projectId,
      projectName: project?.name,
      projectAddressModel: project && { address: project.address },
      ...target,
      [`${prefix}AddressModel`]: { address },
      creator: findUser({ id: visit.creatorId }).realName,
      visitModeLabel: dictText('VISIT_MODE', visit.visitMode),
    };
  };
