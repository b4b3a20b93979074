import { ORDER_TYPE } from '@/config/enums/leaseEnums';
import type { OrderDetail } from '../OrderDetail';
import { orderHasStatus, isIntermediary, isSigned } from '../orderState';

declare module '@/api/Calls' {
  interface Calls {
    /** Nothing where nothing speaks against it; so does the other one. */
    'enter.orderApproveValid': (query: { customerOrderId: string }) => EnterApproveCheck | undefined;
    'enter.orderPrepayValid': (query: { customerOrderId: string }) => PrepayCheck | undefined;
  }
}

interface EnterpriseOfTransfer {
  id?: string;
  name?: string;
}

/** Whether a person may have machines before the order has become that of an enterprise. */
export interface EnterApproveCheck {
  validResult?: boolean;
  approveResult?: {
    /** Somebody is deciding on it. */
    startApprove?: boolean;
    transfering?: boolean;
    enterpriseId?: string;
    enterpriseName?: string;
  } | null;
}

/** Whether a person has paid enough ahead. */
export interface PrepayCheck {
  validResult?: boolean;
  remainPrePayAmount?: number | string;
}

/** Why machines can't go to the site yet, and what the BD can do about it. */
export interface EntryRefusal {
  text: string;
  /** On the button, where nothing can be done. */
  confirm?: string;
  fix?: 'approve' | 'pay';
  /** What is left to pay. */
  due?: number | string;
  enterprise?: EnterpriseOfTransfer;
}

export const isPerson = ({ orderCustomerInfoVo }: OrderDetail) => orderCustomerInfoVo?.nature === 'PERSONAL';

function transferRefusal(order: OrderDetail): EntryRefusal | undefined {
  const isReady = isSigned(order) && order.canOperateEnter !== false;
  if (order.orderType !== ORDER_TYPE.TRANSFER_ENTERPRISE || isReady) return undefined;
  return {
    text: isSigned(order)
      ? '原个人签订单数据迁移中，请稍后再次尝试'
      : '当前为个人转企业订单，请完成签约后再次尝试',
  };
}

function approvalRefusal({ validResult, approveResult }: EnterApproveCheck): EntryRefusal | undefined {
  if (validResult !== false) return undefined;
  const { startApprove, transfering, enterpriseId, enterpriseName } = approveResult ?? {};
  if (startApprove) return { text: '审批过程中，不能发起新的进场。', confirm: '确认' };
  return {
    text: '个人转企业订单，需通过审批，才可发起进场。',
    fix: 'approve',
    enterprise: transfering ? { id: enterpriseId, name: enterpriseName } : undefined,
  };
}

const prepayRefusal = ({ validResult, remainPrePayAmount }: PrepayCheck): EntryRefusal | undefined =>
  validResult === false
    ? {
        text: `个人客户还需预付${remainPrePayAmount ?? '-'}元，才可发起进场。`,
        fix: 'pay',
        due: remainPrePayAmount,
      }
    : undefined;

function intermediaryEntryRefusal(order: OrderDetail): EntryRefusal | undefined {
  if (!isIntermediary(order) || !orderHasStatus('APPROVE_IN', 'WAIT_SIGN', 'WAIT_START_SIGN')(order))
    return undefined;
  return {
    text: orderHasStatus('APPROVE_IN')(order)
      ? '线下签约的居间订单需审批通过后才能发起进场'
      : '居间订单必须完成签约后才能发起进场',
  };
}

/** What the server said of a person; neither is asked about an enterprise. */
interface EntryFacts {
  approval?: EnterApproveCheck;
  prepay?: PrepayCheck;
}

/** The first reason that speaks against an entry. Without one it can begin. */
export const entryRefusal = (
  order: OrderDetail,
  { approval = {}, prepay = {} }: EntryFacts,
): EntryRefusal | undefined =>
  transferRefusal(order) ??
  approvalRefusal(approval) ??
  prepayRefusal(prepay) ??
  intermediaryEntryRefusal(order);
