import { lazyScreens } from '@/kit/screen/lazyScreens';

/** No code of the app opens `BusinessEstimate` or `ClueList`, but web pages and notifications can. */
export const routes = lazyScreens({
  BusinessList: () => import('./pages/opportunities/BusinessList'),
  BusinessDetail: () => import('./pages/opportunities/details/BusinessDetail'),
  CreateBusiness: () => import('./pages/opportunities/editor/CreateBusiness'),
  BusinessDeviceAdd: () => import('./pages/opportunities/device/BusinessDeviceAdd'),
  BusinessDefeat: () => import('./pages/opportunities/BusinessDefeat'),
  BusinessEstimate: () => import('./pages/estimate/BusinessEstimate'),
  ClueTab: () => import('./pages/clues/ClueTab'),
  ClueList: () => import('./pages/clues/ClueList'),
  ClueDetails: () => import('./pages/clues/ClueDetails'),
  NewClue: () => import('./pages/clues/NewClue'),
  InvalidClue: () => import('./pages/clues/InvalidClue'),
  BusinessApproval: () => import('./pages/approvals/BusinessApproval'),
  BusinessApprovalDetail: () => import('./pages/approvals/BusinessApprovalDetail'),
  ChannelDetails: () => import('./pages/channels/ChannelDetails'),
  BindBankCard: () => import('./pages/channels/BindBankCard'),
  MyInvitationCode: () => import('./pages/channels/MyInvitationCode'),
  CommissionPlan: () => import('./pages/channels/CommissionPlan'),
});
