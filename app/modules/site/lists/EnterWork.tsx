import { useEffect } from 'react';
import { api } from '@/api/api';
import { SysNoticeBar } from '@/kit/display/SysNoticeBar';
import { ListScreen } from '@/kit/screen/ListScreen';
import { Authority } from '@/stores/Authority';
import { userStore } from '@/stores/userStore';
import type { EnterConfirmSheet } from '../records/SiteConfirmation';
import type { EnterApply } from '../records/EnterApply';
import type { EnterNotice } from '../records/EnterNotice';
import { EnterApplyCard, EnterConfirmCard, EnterNoticeCard } from './enterCards';
import { CONFIRMATION_STATES, stateTabs } from './stateTabs';

declare module '@/services/screens' {
  interface Screens {
    EnterWork: undefined;
  }
}

const states = {
  ALL: '全部',
  WAITING_FOR_DEPART: '待发车',
  PARTIAL_DEPART: '部分发车',
  WAITING_FOR_DELIVER: '待交付',
  WAITING_FOR_CONFIRM: '待确认',
};

const tabs = [
  stateTabs<EnterApply>({
    name: '进场申请',
    code: Authority.enterApply.enterApplyTab,
    load: api.enter.enterApplyList,
    idKey: 'enterApplyId',
    states,
    searchedFields: '客户名称、编码、工程名称',
    card: apply => <EnterApplyCard apply={apply} />,
  }),
  stateTabs<EnterNotice>({
    name: '进场通知',
    code: Authority.enterNotify.enterNotifyTab,
    load: api.enterNotice.list,
    idKey: 'enterNoticeId',
    states,
    searchedFields: '商户名称、编码、工程名称',
    card: notice => <EnterNoticeCard notice={notice} />,
  }),
  stateTabs<EnterConfirmSheet>({
    name: '进场确认单',
    code: Authority.enterConfirm.enterConfirmTab,
    load: api.enterConfirm.list,
    idKey: 'enterConfirmId',
    states: CONFIRMATION_STATES,
    searchedFields: '客户名称、编码',
    hasBdFilter: false,
    card: confirmation => <EnterConfirmCard confirmation={confirmation} />,
  }),
];

/** The lists for entries: applications, notices to merchants, and confirmations for customers. */
export function EnterWork() {
  // Loaded in advance: the forms opened from here need the date, and their own request for it may fail.
  useEffect(() => void userStore.getEnterLimitDate(), []);
  return <ListScreen tabs={tabs} notice={<SysNoticeBar />} />;
}
