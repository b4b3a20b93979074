import type { SheetStatus } from '@/modules/site/records/ConfirmationSheet';
import { Authority } from '@/stores/Authority';
import { type Call, area } from '../../Area';
import { time } from '../../model/clock';
import { refuse, requirePermission, requireFields } from '../../refuse';
import { documentAddress } from '../files/signedDocuments';
import { consumeSmsCode } from '../signIn/consumeSmsCode';
import { applyFacts } from './applyFacts';
import {
  confirm,
  decideSheet,
  devicesOnSheet,
  isObsolete,
  type Direction,
  addPaperSheet,
  sheetsOf,
  sheetStatus,
  unconfirmedDevices,
} from './confirming';
import type { ConfirmationSheet } from './ConfirmationSheet';
import { deviceRecord } from './deviceRecord';
import { siteCodes } from './siteCodes';
import { contactsOf, signersOf } from './siteContacts';
import { readableRows, requireReadable, sitePage } from './siteRights';

const STATES: Record<SheetStatus, string> = {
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

function sheetRecord(call: Call, direction: Direction, sheet: ConfirmationSheet) {
  const { model, origin } = call;
  const { id, paper, signer, confirmTime, rejectedReason, createTime } = sheet;
  const status = sheetStatus(model, direction, sheet);
  const devices = devicesOnSheet(model, direction, sheet).map(device => deviceRecord(model, device));
  const pdfTemplate = `${direction.toUpperCase()}_CONFIRM`;
  const document = {
    fileName: `${siteCodes[direction].sheet(id)}.pdf`,
    url: documentAddress(origin, { id, pdfTemplate }),
  };
  return {
    ...applyFacts(call, applyOf(call, direction, sheet.applyId)),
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

const enterSheet = (call: Call, sheet: ConfirmationSheet) => ({
  ...sheetRecord(call, 'enter', sheet),
  enterConfirmId: sheet.id,
  enterConfirmCode: siteCodes.enter.sheet(sheet.id),
  enterApplyId: sheet.applyId,
  enterApplyCode: siteCodes.enter.apply(sheet.applyId),
  customerConfirmPhone: sheet.signer?.phone,
});

const exitSheet = (call: Call, sheet: ConfirmationSheet) => ({
  ...sheetRecord(call, 'exit', sheet),
  exitConfirmId: sheet.id,
  exitConfirmCode: siteCodes.exit.sheet(sheet.id),
  exitApplyId: sheet.applyId,
  exitApplyCode: siteCodes.exit.apply(sheet.applyId),
});

/** The sheets that the user may see. A sheet is hidden while all of its devices are on a newer paper sheet. */
const readableSheets = (call: Call, direction: Direction) =>
  readableRows(
    call,
    sheetsOf(call.model, direction).all,
    ({ applyId }) => applyOf(call, direction, applyId).orderId,
  ).filter(
    sheet => devicesOnSheet(call.model, direction, sheet).length || isObsolete(call.model, direction, sheet),
  );

function readableSheet(call: Call, direction: Direction, id: string): ConfirmationSheet {
  const sheet = sheetsOf(call.model, direction).get(id);
  readableApply(call, direction, sheet.applyId);
  return sheet;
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
  confirmFormFiles: ConfirmationSheet['paper'];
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
  addPaperSheet(call.model, direction, { applyId, deviceIds, paper, signer, createTime: time() });
}

const codes = { enter: Authority.enterConfirm, exit: Authority.exitConfirm };

function approve(call: Call, direction: Direction, id: string): void {
  requirePermission(call.user, codes[direction].examinePass);
  decideSheet(call.model, direction, readableSheet(call, direction, id).id);
}

function reject(call: Call, direction: Direction, id: string, rejectedReason: string): void {
  requirePermission(call.user, codes[direction].examineReject);
  requireFields({ rejectedReason }, { rejectedReason: '驳回原因' });
  decideSheet(call.model, direction, readableSheet(call, direction, id).id, rejectedReason);
}

/** Confirmation sheets. Customers confirm entries and exits by a link, a QR code or on paper. */
export const sheets = area({
  title: '进退场确认单',
  handlers: {
    'enter.firstContract': (call, { customerOrderId, hideType }) => {
      requireReadable(call, customerOrderId);
      return (String(hideType) === '1' ? signersOf : contactsOf)(call.model, customerOrderId);
    },

    'enterConfirm.list': (call, query) => {
      requirePermission(call.user, codes.enter.enterConfirmTab);
      const rows = readableSheets(call, 'enter').map(sheet => enterSheet(call, sheet));
      return sitePage(rows, query, ['customerName', 'customerCode', 'enterConfirmCode']);
    },
    'enterConfirm.detail': (call, { enterConfirmId }) =>
      enterSheet(call, readableSheet(call, 'enter', enterConfirmId)),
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
      const rows = readableSheets(call, 'exit').map(sheet => exitSheet(call, sheet));
      return sitePage(rows, query, ['customerName', 'customerCode', 'exitConfirmCode']);
    },
    'exitConfirm.detail': (call, { exitConfirmId }) =>
      exitSheet(call, readableSheet(call, 'exit', exitConfirmId)),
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
