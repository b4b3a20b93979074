import type { ConfirmationStatus } from '@/modules/site/records/SiteConfirmation';
import { Authority } from '@/stores/Authority';
import { type Call, area } from '../../Area';
import { time } from '../../model/clock';
import { refuse, requirePermission, requireFields } from '../../refuse';
import { documentAddress } from '../files/signedDocuments';
import { consumeSmsCode } from '../signIn/consumeSmsCode';
import { applyFacts } from './applyFacts';
import {
  confirm,
  decideConfirmation,
  devicesInConfirmation,
  isObsolete,
  type Direction,
  addPaperConfirmation,
  confirmationsOf,
  confirmationStatus,
  unconfirmedDevices,
} from './confirming';
import type { SiteConfirmation } from './SiteConfirmation';
import { deviceRecord } from './deviceRecord';
import { siteCodes } from './siteCodes';
import { contactsOf, signersOf } from './siteContacts';
import { readableRows, requireReadable, sitePage } from './siteRights';

const STATES: Record<ConfirmationStatus, string> = {
  WAITING_CONFIRM: '待客户确认',
  CONFIRMED: '已确认',
  AUTO: '系统自动确认',
  WAITING_EXAMINE: '待审核',
  REJECTED: '已驳回',
  CANCEL: '已取消',
};

const applyOf = ({ model }: Call, direction: Direction, applyId: string) =>
  direction === 'enter' ? model.enterApplies.get(applyId) : model.exitApplies.get(applyId);

function readableApply(call: Call, direction: Direction, applyId: string) {
  const apply = applyOf(call, direction, applyId);
  requireReadable(call, apply.orderId);
  return apply;
}

function confirmationRecord(call: Call, direction: Direction, confirmation: SiteConfirmation) {
  const { model, origin } = call;
  const { id, paper, signer, confirmTime, rejectedReason, createTime } = confirmation;
  const status = confirmationStatus(model, direction, confirmation);
  const devices = devicesInConfirmation(model, direction, confirmation).map(device =>
    deviceRecord(model, device),
  );
  const pdfTemplate = `${direction.toUpperCase()}_CONFIRM`;
  const document = {
    fileName: `${siteCodes[direction].confirmation(id)}.pdf`,
    url: documentAddress(origin, { id, pdfTemplate }),
  };
  return {
    ...applyFacts(call, applyOf(call, direction, confirmation.applyId)),
    type: paper ? ('PAPER_FORM' as const) : ('ELECTRONIC_FORM' as const),
    typeDesc: paper ? '纸质确认单' : '电子确认单',
    status,
    statusDesc: STATES[status],
    rejectedReason,
    confirmFiles: paper ?? (confirmTime ? [document] : []),
    customerConfirmTime: confirmTime,
    customerConfirmName: signer?.name,
    customerConfirmNumber: signer?.idCardNumber,
    createTime,
    num: devices.length,
    devices,
  };
}

const enterConfirmation = (call: Call, confirmation: SiteConfirmation) => ({
  ...confirmationRecord(call, 'enter', confirmation),
  enterConfirmId: confirmation.id,
  enterConfirmCode: siteCodes.enter.confirmation(confirmation.id),
  enterApplyId: confirmation.applyId,
  enterApplyCode: siteCodes.enter.apply(confirmation.applyId),
  customerConfirmPhone: confirmation.signer?.phone,
});

const exitConfirmation = (call: Call, confirmation: SiteConfirmation) => ({
  ...confirmationRecord(call, 'exit', confirmation),
  exitConfirmId: confirmation.id,
  exitConfirmCode: siteCodes.exit.confirmation(confirmation.id),
  exitApplyId: confirmation.applyId,
  exitApplyCode: siteCodes.exit.apply(confirmation.applyId),
});

/**
 * The confirmations that the user may see. A confirmation is hidden while all of its devices are in a newer one on
 * paper.
 */
const readableConfirmations = (call: Call, direction: Direction) =>
  readableRows(
    call,
    confirmationsOf(call.model, direction).all,
    ({ applyId }) => applyOf(call, direction, applyId).orderId,
  ).filter(
    confirmation =>
      devicesInConfirmation(call.model, direction, confirmation).length ||
      isObsolete(call.model, direction, confirmation),
  );

function readableConfirmation(call: Call, direction: Direction, id: string): SiteConfirmation {
  const confirmation = confirmationsOf(call.model, direction).get(id);
  readableApply(call, direction, confirmation.applyId);
  return confirmation;
}

function signerOf(call: Call, orderId: string, id: string) {
  const signer =
    signersOf(call.model, orderId).find(one => one.firstContactsId === id) ?? refuse('请选择授权签字人！');
  const { firstContactsName: name, firstContactsPhone: phone, authorizerIdNumber: idCardNumber } = signer;
  return { id, name, phone, idCardNumber };
}

const REMIND_CODES = {
  enter: Authority.enterApply.enterConfirmAdd,
  exit: Authority.exitApply.exitConfirmAdd,
};

/** Asks the customer's signer to confirm the machines that wait for it. */
function remind(call: Call, direction: Direction, applyId: string, signerId: string) {
  requirePermission(call.user, REMIND_CODES[direction]);
  const apply = readableApply(call, direction, applyId);
  const signer = signerOf(call, apply.orderId, signerId);
  if (!signer.idCardNumber) refuse('只能指定有身份证信息的授权签字人');
  if (!unconfirmedDevices(call.model, direction, applyId).length) refuse('没有待客户确认的设备');
  apply.signerId = signerId;
  return { signer, link: `${call.origin}/outside#${applyId}` };
}

const MAX_PHOTOS = 5;

interface Paper {
  customerConfirmId: string;
  confirmFormFiles: SiteConfirmation['paper'];
  serviceDeviceIds: string[];
}

function upload(call: Call, direction: Direction, applyId: string, form: Paper): void {
  const { customerConfirmId, confirmFormFiles: paper = [], serviceDeviceIds: deviceIds } = form;
  requireFields(form, {
    customerConfirmId: '客户确认人',
    confirmFormFiles: '纸质确认单',
    serviceDeviceIds: '设备',
  });
  if (paper.length > MAX_PHOTOS) refuse(`纸质确认单最多上传${MAX_PHOTOS}张`);
  const { orderId } = readableApply(call, direction, applyId);
  const signer = signerOf(call, orderId, customerConfirmId);
  addPaperConfirmation(call.model, direction, { applyId, deviceIds, paper, signer, createTime: time() });
}

const codes = { enter: Authority.enterConfirm, exit: Authority.exitConfirm };

function approve(call: Call, direction: Direction, id: string): void {
  requirePermission(call.user, codes[direction].examinePass);
  decideConfirmation(call.model, direction, readableConfirmation(call, direction, id).id);
}

function reject(call: Call, direction: Direction, id: string, rejectedReason: string): void {
  requirePermission(call.user, codes[direction].examineReject);
  requireFields({ rejectedReason }, { rejectedReason: '驳回原因' });
  decideConfirmation(call.model, direction, readableConfirmation(call, direction, id).id, rejectedReason);
}

/** Customers confirm entries and exits by a link, a QR code or on paper. */
export const confirmations = area({
  title: '进退场确认单',
  handlers: {
    'enter.firstContract': (call, { customerOrderId, hideType }) => {
      requireReadable(call, customerOrderId);
      return (String(hideType) === '1' ? signersOf : contactsOf)(call.model, customerOrderId);
    },

    'enterConfirm.list': (call, query) => {
      requirePermission(call.user, codes.enter.enterConfirmTab);
      const rows = readableConfirmations(call, 'enter').map(confirmation =>
        enterConfirmation(call, confirmation),
      );
      return sitePage(rows, query, ['customerName', 'customerCode', 'enterConfirmCode']);
    },
    'enterConfirm.detail': (call, { enterConfirmId }) =>
      enterConfirmation(call, readableConfirmation(call, 'enter', enterConfirmId)),
    'enterConfirm.getShareLink': (call, { enterApplyId, customerConfirmId }) =>
      remind(call, 'enter', enterApplyId, customerConfirmId).link,
    'enterConfirm.sendNoticeMsg': (call, { enterApplyId, customerConfirmId }) =>
      void remind(call, 'enter', enterApplyId, customerConfirmId),
    'enterConfirm.enterConfirmAdd': (call, { enterApplyId, customerConfirmId, smsCaptcha, devices }) => {
      const { signer } = remind(call, 'enter', enterApplyId, customerConfirmId);
      const ids = devices.map(({ serviceDeviceId }) => serviceDeviceId);
      const waiting = unconfirmedDevices(call.model, 'enter', enterApplyId).filter(({ id }) =>
        ids.includes(id),
      );
      if (waiting.length < ids.length) refuse('设备状态已变化，请刷新后重试');
      consumeSmsCode(call.model, signer.phone, smsCaptcha);
      confirm(call.model, 'enter', waiting, signer);
    },
    'enterConfirm.uploadConfirmOrder': (call, { enterApplyId, ...form }) => {
      requirePermission(call.user, Authority.enterApply.enterUploadConfirmOrder);
      upload(call, 'enter', enterApplyId, form);
    },
    'enterConfirm.examinePass': (call, { enterConfirmId }) => approve(call, 'enter', enterConfirmId),
    'enterConfirm.examineReject': (call, { enterConfirmId, rejectedReason }) =>
      reject(call, 'enter', enterConfirmId, rejectedReason),

    'exitConfirm.list': (call, query) => {
      requirePermission(call.user, codes.exit.exitConfirmTab);
      const rows = readableConfirmations(call, 'exit').map(confirmation =>
        exitConfirmation(call, confirmation),
      );
      return sitePage(rows, query, ['customerName', 'customerCode', 'exitConfirmCode']);
    },
    'exitConfirm.detail': (call, { exitConfirmId }) =>
      exitConfirmation(call, readableConfirmation(call, 'exit', exitConfirmId)),
    'exitConfirm.getShareLink': (call, { exitApplyId, customerConfirmId }) =>
      remind(call, 'exit', exitApplyId, customerConfirmId).link,
    'exitConfirm.sendNoticeMsg': (call, { exitApplyId, customerConfirmId }) =>
      void remind(call, 'exit', exitApplyId, customerConfirmId),
    'exitConfirm.uploadConfirmOrder': (call, { exitApplyId, ...form }) => {
      requirePermission(call.user, Authority.exitApply.exitUploadConfirmOrder);
      upload(call, 'exit', exitApplyId, form);
    },
    'exitConfirm.examinePass': (call, { exitConfirmId }) => approve(call, 'exit', exitConfirmId),
    'exitConfirm.examineReject': (call, { exitConfirmId, rejectedReason }) =>
      reject(call, 'exit', exitConfirmId, rejectedReason),
  },
});
