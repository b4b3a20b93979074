import type { OutsideAction } from '../../Area';
import type { Model } from '../../model/createModel';
import { refuse } from '../../refuse';
import { allOrders, decidePaper, endLease, signOnline } from './workflow';

type FoundOrder = ReturnType<typeof allOrders>[number];

/** An action on the orders for which `isOffered` returns true. */
const orderAction = (
  label: string,
  isOffered: (found: FoundOrder) => unknown,
  run: (model: Model, found: FoundOrder) => void,
): OutsideAction => ({
  label,
  choices: model =>
    allOrders(model)
      .filter(isOffered)
      .map(({ order: { id, opportunityId } }) => {
        const { projectId } = model.opportunities.get(opportunityId);
        return { value: id, label: `DD${id} ${model.projects.get(projectId).projectName}` };
      }),
  run: (model, id) =>
    run(model, allOrders(model).find(({ order }) => order.id === id) ?? refuse('订单不存在')),
});

const decide =
  (isApproved: boolean) =>
  (model: Model, { kind, order }: FoundOrder) =>
    decidePaper(model, kind, order.id, isApproved);

const decideEntry =
  (isApproved: boolean) =>
  (_model: Model, { order: { entryApproval } }: FoundOrder) => {
    if (entryApproval) entryApproval.status = isApproved ? 'PASSED' : 'REFUSED';
  };

const isOnPaper = ({ order }: FoundOrder) => order.status === 'APPROVE_IN';
const waitsForEntry = ({ order }: FoundOrder) => order.entryApproval?.status === 'WAIT';

/** Actions of the customers and merchants who sign orders, and of the people who approve them. */
export const signersAndApprovers = [
  orderAction(
    '线上签署订单',
    ({ order }) => order.status === 'WAIT_SIGN' && order.signMethod === 'ONLINE_SIGN',
    (model, { kind, order }) => signOnline(model, kind, order.id),
  ),
  orderAction('订单纸质件审批通过', isOnPaper, decide(true)),
  orderAction('订单纸质件审批不通过', isOnPaper, decide(false)),
  orderAction('进场审批通过', waitsForEntry, decideEntry(true)),
  orderAction('进场审批不通过', waitsForEntry, decideEntry(false)),
  orderAction(
    '联营租赁结束',
    ({ kind, order }) => kind === 'league' && order.status === 'COMPLETED_SIGN',
    (model, { order }) => endLease(model, order.id),
  ),
];
