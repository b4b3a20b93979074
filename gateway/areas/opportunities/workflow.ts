import type { OutsideAction } from '../../Area';
import { where } from '../../lists';
import type { Model } from '../../model/createModel';
import { refuse } from '../../refuse';
import { leagueContractFor } from '../orders/LeagueContract';
import { orderOf } from '../orders/orderRecords';
import { awaitsOrder, type CooperationMode, type Opportunity } from './Opportunity';
import { subletsOf } from './SubletOrder';

/** The opportunity, if it has one of these statuses. Refuses the request otherwise, as the opportunity has changed. */
export function opportunityWithStatus(
  { opportunities }: Model,
  id: string | undefined,
  ...states: string[]
): Opportunity {
  const opportunity = opportunities.get(id);
  return states.includes(opportunity.statusCode) ? opportunity : refuse('商机状态已变化，请刷新后重试');
}

/** The dispatcher has found machines, and chosen the cooperation mode. */
function schedule(model: Model, id: string, cooperationMode: CooperationMode): void {
  const opportunity = opportunityWithStatus(model, id, 'WAIT_SCHEDULE');
  const { all } = model.merchants;
  // The customer of a joint venture signs with one store, which supplies all machines.
  const merchants = cooperationMode === 'JOINT_VENTURE_MODE' ? [all[Number(id) % all.length]!] : all;
  // Each part is added at the top of the list, so this keeps the order of the devices.
  const sublets = subletsOf(opportunity, merchants, model.subletOrders.all).reverse();
  for (const sublet of sublets) model.subletOrders.add(sublet);
  model.opportunities.change(id, { cooperationMode, statusCode: 'ESTIMATE_WAIT_APPROVAL' });
}

/** Approves or rejects an opportunity, for its legal terms or its profit. */
export function decideOpportunity(
  model: Model,
  id: string,
  isApproved: boolean,
  approvalOpinion: string,
): void {
  const opportunity = opportunityWithStatus(model, id, 'WAIT_APPROVAL');
  model.opportunities.change(id, {
    approvalOpinion,
    statusCode: isApproved ? 'APPROVED' : 'APPROVAL_FAILED',
  });
  if (awaitsOrder(opportunity)) {
    model.leagueOrders.add(orderOf(opportunity, leagueContractFor(model, opportunity).id));
  }
}

const endClue = ({ clues }: Model, opportunityId: string, clueStatus: 'COMPLETION' | 'DEFEAT') => {
  for (const clue of where(clues.all, { opportunityId })) clue.clueStatus = clueStatus;
};

/** The customer has signed. This also completes the clue that the opportunity came from. */
export function markWon(model: Model, id: string): void {
  model.opportunities.change(id, { statusCode: 'SIGNED_CONTRACT' });
  endClue(model, id, 'COMPLETION');
}

/** Marks an opportunity and its clue as lost. */
export function markLost(model: Model, id: string, defeat: Opportunity['defeat']): void {
  model.opportunities.change(id, { statusCode: 'DEFEAT', defeat });
  endClue(model, id, 'DEFEAT');
}

const choicesWithStatus =
  (statusCode: string, fits: (opportunity: Opportunity) => boolean = () => true) =>
  ({ opportunities, projects }: Model) =>
    where(opportunities.all, { statusCode })
      .filter(fits)
      .map(({ id, projectId }) => ({
        value: id,
        label: `SJ${id} ${projects.get(projectId).projectName}`,
      }));

const dispatchAction = (business: string, mode: CooperationMode): OutsideAction => ({
  label: `调度完成，${business}`,
  // Machines that are added keep the cooperation mode of the first ones.
  choices: choicesWithStatus(
    'WAIT_SCHEDULE',
    own => own.businessType === 'ORDINARY' || own.cooperationMode === mode,
  ),
  run: (model, id) => schedule(model, id, mode),
});

const approvalAction = (label: string, isApproved: boolean, opinion: string): OutsideAction => ({
  label,
  choices: choicesWithStatus('WAIT_APPROVAL'),
  run: (model, id) => decideOpportunity(model, id, isApproved, opinion),
});

export const dispatcherAndApprover = [
  dispatchAction('转租', 'SUBLET_MODE'),
  dispatchAction('居间', 'INTERMEDIATE_MODE'),
  dispatchAction('联营', 'JOINT_VENTURE_MODE'),
  approvalAction('商机审批通过', true, '同意'),
  approvalAction('商机审批不通过', false, '毛利率低于标准，请重新报价'),
];
