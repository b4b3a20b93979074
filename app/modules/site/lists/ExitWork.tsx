import { api } from '@/api/api';
import { SysNoticeBar } from '@/kit/display/SysNoticeBar';
import { ListScreen } from '@/kit/screen/ListScreen';
import { Authority } from '@/stores/Authority';
import type { ExitConfirmSheet } from '../records/SiteConfirmation';
import type { ExitApply } from '../records/ExitApply';
import type { ExitNotice } from '../records/ExitNotice';
import { ExitApplyCard, ExitConfirmCard, ExitNoticeCard } from './exitCards';
import { CONFIRMATION_STATES, stateTabs } from './stateTabs';

declare module '@/services/screens' {
  interface Screens {
    ExitWork: undefined;
  }
}

const states = {
  ALL: '全部',
  WAITING_END_LEASE: '待退租',
  WAITING_CONFIRM: '待确认',
  WAITING_LEAVE: '待离场',
};

const tabs = [
  stateTabs<ExitApply>({
    name: '退场申请',
    code: Authority.exitApply.exitApplyTab,
    load: api.exit.exitApplyList,
    idKey: 'exitApplyId',
    states,
    searchedFields: '客户名称、编码、工程名称',
    card: apply => <ExitApplyCard apply={apply} />,
  }),
  stateTabs<ExitNotice>({
    name: '退场通知',
    code: Authority.exitNotify.exitNotifyTab,
    load: api.exitNotice.list,
    idKey: 'exitNoticeId',
    states,
    searchedFields: '商户名称、编码、工程名称',
    card: notice => <ExitNoticeCard notice={notice} />,
  }),
  stateTabs<ExitConfirmSheet>({
    name: '退场确认单',
    code: Authority.exitConfirm.exitConfirmTab,
    load: api.exitConfirm.list,
    idKey: 'exitConfirmId',
    states: CONFIRMATION_STATES,
    searchedFields: '客户名称、编码',
    hasBdFilter: false,
    card: confirmation => <ExitConfirmCard confirmation={confirmation} />,
  }),
];

/** The lists for exits: applications, notices to merchants, and confirmations for customers. */
export const ExitWork = () => <ListScreen tabs={tabs} notice={<SysNoticeBar />} />;
