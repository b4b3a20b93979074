import { type OutsideAction, area } from '../../Area';
import type { Model } from '../../model/createModel';
import { refuse } from '../../refuse';
import { confirm, decideSheet, type Direction, sheetsOf, sheetStatus, unconfirmed } from './confirming';
import { notifyMerchants, unannounced } from './enterRoad';
import { hasUnannounced, notifyOwners } from './exitRoad';
import type { SiteApply } from './EnterApply';
import { siteOrderOf } from './orderOfSite';
import { siteCodes } from './siteCodes';
import { signersOf } from './siteContacts';

const appliesOf = (model: Model, direction: Direction): SiteApply[] =>
  direction === 'enter' ? model.enterApplies.all : model.exitApplies.all;

/** Whoever was reminded last; a customer may come to it unasked, too. */
function signerOf(model: Model, { orderId, signerId }: SiteApply) {
  const signers = signersOf(model, orderId);
  const signer =
    signers.find(({ firstContactsId }) => firstContactsId === signerId) ??
    signers.find(({ authorizerIdNumber }) => authorizerIdNumber);
  if (!signer) return { name: '现场签字人', phone: '' };
  const { firstContactsName: name, firstContactsPhone: phone, authorizerIdNumber: idCardNumber } = signer;
  return { name, phone, idCardNumber };
}

/** Something that is done with applies for which `may` holds. */
const onApplies = (
  label: string,
  direction: Direction,
  may: (model: Model, applyId: string) => boolean,
  run: (model: Model, applyId: string) => void,
): OutsideAction => ({
  label,
  choices: model =>
    appliesOf(model, direction)
      .filter(({ id }) => may(model, id))
      .map(({ id, orderId }) => {
        const { projectId } = model.opportunities.get(siteOrderOf(model, orderId).opportunityId);
        const { projectName } = model.projects.get(projectId);
        return { value: id, label: `${siteCodes[direction].apply(id)} ${projectName}` };
      }),
  run,
});

/** The customer's signer agrees to all that waits for it. */
const agree = (label: string, direction: Direction) =>
  onApplies(
    label,
    direction,
    (model, id) => unconfirmed(model, direction, id).length > 0,
    (model, id) => {
      const apply = appliesOf(model, direction).find(one => one.id === id) ?? refuse('申请不存在');
      confirm(model, direction, unconfirmed(model, direction, id), signerOf(model, apply));
    },
  );

/** The dispatcher compares what the customer has signed on paper; without a reason it is in order. */
const review = (label: string, direction: Direction, rejectedReason?: string): OutsideAction => ({
  label,
  choices: model =>
    sheetsOf(model, direction)
      .all.filter(sheet => sheetStatus(model, direction, sheet) === 'WAITING_EXAMINE')
      .map(({ id }) => ({ value: id, label: siteCodes[direction].sheet(id) })),
  run: (model, id) => decideSheet(model, direction, id, rejectedReason),
});

const UNREADABLE = '照片不清晰，请重新上传';

const outside = [
  onApplies(
    '调度通知商户进场',
    'enter',
    (model, id) => unannounced(model, id).length > 0,
    (model, id) => notifyMerchants(model, id),
  ),
  agree('客户确认进场', 'enter'),
  review('进场纸质确认单审核通过', 'enter'),
  review('进场纸质确认单驳回', 'enter', UNREADABLE),
  onApplies('调度通知商户退场', 'exit', hasUnannounced, (model, id) => notifyOwners(model, id)),
  agree('客户确认退场', 'exit'),
  review('退场纸质确认单审核通过', 'exit'),
  review('退场纸质确认单驳回', 'exit', UNREADABLE),
];

/** The dispatcher who finds merchants, and the customer's people on the site. */
export const peopleOnSite = area({ title: '进场与退场', handlers: {}, outside });
