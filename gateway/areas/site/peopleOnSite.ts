import { type OutsideAction, area } from '../../Area';
import type { Model } from '../../model/createModel';
import { refuse } from '../../refuse';
import {
  confirm,
  decideConfirmation,
  type Direction,
  confirmationsOf,
  confirmationStatus,
  unconfirmedDevices,
} from './confirming';
import { notifyMerchants, machinesWithoutNotice } from './enterWorkflow';
import { hasMachinesWithoutNotice, notifyMerchantsOfExit } from './exitWorkflow';
import type { SiteApply } from './EnterApply';
import { siteOrderOf } from './orderOfSite';
import { siteCodes } from './siteCodes';
import { signersOf } from './siteContacts';

const appliesOf = (model: Model, direction: Direction): SiteApply[] =>
  direction === 'enter' ? model.enterApplies.all : model.exitApplies.all;

const applyOf = (model: Model, direction: Direction, applyId: string): SiteApply =>
  appliesOf(model, direction).find(({ id }) => id === applyId) ?? refuse('申请不存在');

/** The signer who was last asked to confirm, or else the first one who can sign. */
function signerOf(model: Model, { orderId, signerId }: SiteApply) {
  const signers = signersOf(model, orderId);
  const signer =
    signers.find(({ firstContactsId }) => firstContactsId === signerId) ??
    signers.find(({ authorizerIdNumber }) => authorizerIdNumber);
  if (!signer) return { name: '现场签字人', phone: '' };
  const { firstContactsName: name, firstContactsPhone: phone, authorizerIdNumber: idCardNumber } = signer;
  return { name, phone, idCardNumber };
}

/** A choice that is labelled with the number and the building site. */
function choiceOf(model: Model, { orderId }: SiteApply, value: string, code: string) {
  const { projectId } = model.opportunities.get(siteOrderOf(model, orderId).opportunityId);
  return { value, label: `${code} ${model.projects.get(projectId).projectName}` };
}

/** An action on the applications for which `isOffered` returns true. */
const applyAction = (
  label: string,
  direction: Direction,
  isOffered: (model: Model, applyId: string) => boolean,
  run: (model: Model, applyId: string) => void,
): OutsideAction => ({
  label,
  choices: model =>
    appliesOf(model, direction)
      .filter(({ id }) => isOffered(model, id))
      .map(apply => choiceOf(model, apply, apply.id, siteCodes[direction].apply(apply.id))),
  run,
});

/** The customer's signer confirms everything that waits for it. */
const confirmAction = (label: string, direction: Direction) =>
  applyAction(
    label,
    direction,
    (model, id) => unconfirmedDevices(model, direction, id).length > 0,
    (model, id) => {
      const signer = signerOf(model, applyOf(model, direction, id));
      confirm(model, direction, unconfirmedDevices(model, direction, id), signer);
    },
  );

/** The dispatcher reviews a signed paper, and approves it unless a reason for the rejection is given. */
const reviewAction = (label: string, direction: Direction, rejectedReason?: string): OutsideAction => ({
  label,
  choices: model =>
    confirmationsOf(model, direction)
      .all.filter(confirmation => confirmationStatus(model, direction, confirmation) === 'WAITING_EXAMINE')
      .map(({ id, applyId }) =>
        choiceOf(model, applyOf(model, direction, applyId), id, siteCodes[direction].confirmation(id)),
      ),
  run: (model, id) => decideConfirmation(model, direction, id, rejectedReason),
});

const UNREADABLE = '照片不清晰，请重新上传';

const outside = [
  applyAction(
    '调度通知商户进场',
    'enter',
    (model, id) => machinesWithoutNotice(model, id).length > 0,
    (model, id) => notifyMerchants(model, id),
  ),
  confirmAction('客户确认进场', 'enter'),
  reviewAction('进场纸质确认单审核通过', 'enter'),
  reviewAction('进场纸质确认单驳回', 'enter', UNREADABLE),
  applyAction('调度通知商户退场', 'exit', hasMachinesWithoutNotice, (model, id) =>
    notifyMerchantsOfExit(model, id),
  ),
  confirmAction('客户确认退场', 'exit'),
  reviewAction('退场纸质确认单审核通过', 'exit'),
  reviewAction('退场纸质确认单驳回', 'exit', UNREADABLE),
];

/** Actions of the dispatcher, and of the customer's people on the site. */
export const peopleOnSite = area({ title: '进场与退场', handlers: {}, outside });
