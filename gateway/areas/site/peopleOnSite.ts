import { type OutsideAction, area } from '../../Area';
import type { Model } from '../../model/createModel';
import { confirm, unconfirmed } from './confirming';
import { notifyMerchants, unannounced } from './enterRoad';
import type { SiteApply } from './EnterApply';
import { orderOf } from './orderOfSite';
import { siteCodes } from './siteCodes';
import { signersOf } from './siteContacts';

/** Applies to pick from, by number and site. */
const choices = (model: Model, applies: SiteApply[], code: (id: string) => string) =>
  applies.map(({ id, orderId }) => {
    const { projectId } = model.opportunities.get(orderOf(model, orderId).opportunityId);
    return { value: id, label: `${code(id)} ${model.projects.get(projectId).projectName}` };
  });

/** Whoever was reminded last; a customer may come to it unasked, too. */
function signerOf(model: Model, { orderId, signerId }: SiteApply) {
  const signers = signersOf(model, orderId);
  const signer =
    signers.find(({ id }) => id === signerId) ?? signers.find(({ authorizerIdNumber }) => authorizerIdNumber);
  if (!signer) return { name: '现场签字人', phone: '' };
  const { firstContactsName: name, firstContactsPhone: phone, authorizerIdNumber: idCardNumber } = signer;
  return { name, phone, idCardNumber };
}

const outside: OutsideAction[] = [
  {
    label: '调度通知商户进场',
    choices: model =>
      choices(
        model,
        model.enterApplies.all.filter(({ id }) => unannounced(model, id).length),
        siteCodes.enter.apply,
      ),
    run: (model, applyId) => notifyMerchants(model, applyId),
  },
  {
    label: '客户确认进场',
    choices: model =>
      choices(
        model,
        model.enterApplies.all.filter(({ id }) => unconfirmed(model, 'enter', id).length),
        siteCodes.enter.apply,
      ),
    run: (model, applyId) =>
      confirm(
        model,
        'enter',
        unconfirmed(model, 'enter', applyId),
        signerOf(model, model.enterApplies.get(applyId)),
      ),
  },
];

/** The dispatcher who finds merchants, and the customer's people on the site. */
export const peopleOnSite = area({ title: '进场与退场', handlers: {}, outside });
