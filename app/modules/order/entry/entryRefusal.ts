import { ORDER_TYPE } from '@/config/enums/leaseEnums';
import type { OrderDetail } from '../OrderDetail';
import { orderHasStatus, isIntermediary, isSigned } from '../orderState';

declare module '@/api/Calls' {
  interface Calls {
    /** This and the next endpoint return undefined if nothing prevents the entry. */
    'enter.orderApproveValid': (query: { customerOrderId: string }) => EnterApproveCheck | undefined;
    'enter.orderPrepayValid': (query: { customerOrderId: string }) => PrepayCheck | undefined;
  }
}

interface EnterpriseOfTransfer {
  id?: string;
  name?: string;
}

/** Whether machines may enter before a person's order has been transferred to an enterprise. */
export interface EnterApproveCheck {
  validResult?: boolean;
  approveResult?: {
    /** Whether the approval is pending. */
    startApprove?: boolean;
    transfering?: boolean;
    enterpriseId?: string;
    enterpriseName?: string;
  } | null;
}

/** Whether a personal customer has prepaid enough. */
export interface PrepayCheck {
  validResult?: boolean;
  remainPrePayAmount?: number | string;
}

/** Why machines can't enter the site yet, and what the BD can do about it. */
export interface EntryRefusal {
  text: string;
  /** The label of the button, if the BD can't do anything about it. */
  confirm?: string;
  fix?: 'approve' | 'pay';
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

/** The server's checks of a personal customer. Enterprises need neither of them. */
interface EntryFacts {
  approval?: EnterApproveCheck;
  prepay?: PrepayCheck;
}

/** The first reason that prevents an entry; undefined if there is none. */
export const entryRefusal = (
  order: OrderDetail,
  { approval = {}, prepay = {} }: EntryFacts,
): EntryRefusal | undefined =>
  transferRefusal(order) ??
  approvalRefusal(approval) ??
  prepayRefusal(prepay) ??
  intermediaryEntryRefusal(order);
