import { mapValues } from 'es-toolkit';
import { enumTable } from './enumTable';

/** How far a business opportunity has come. One key has a spelling of its own; screens use it as it is. */
const STATUS = enumTable({
  FollowingUp: { value: 'FOLLOWING_UP', label: '跟进中', color: 'blue' },
  WaitSchedule: { value: 'WAIT_SCHEDULE', label: '等待调度', color: 'orange' },
  InSchedule: { value: 'IN_SCHEDULING', label: '调度中', color: 'blue' },
  ScheduleComplete: { value: 'SCHEDULED_COMPLETE', label: '调度完成', color: 'green' },
  EstimateWaitApproval: { value: 'ESTIMATE_WAIT_APPROVAL', label: '测算待审批', color: 'orange' },
  WaitApproval: { value: 'WAIT_APPROVAL', label: '审批中', color: 'blue' },
  Approved: { value: 'APPROVED', label: '审批通过', color: 'green' },
  ApprovalFailed: { value: 'APPROVAL_FAILED', label: '审批不通过', color: 'red' },
  Defeat: { value: 'DEFEAT', label: '战败', color: 'red' },
  WaitSignContract: { value: 'WAIT_SIGN_CONTRACT', label: '待签约', color: 'orange' },
  SignedContract: { value: 'SIGNED_CONTRACT', label: '已签约', color: 'green' },
  ClientDefat: { value: 'CLIENT_DEFEAT', label: '客端战败', color: 'red' },
});

type Key = keyof typeof STATUS;

/** Key → code. */
export const BusinessStatus = mapValues(STATUS, ({ value }) => value);

/** Code → colour of the status tag. */
export const BusinessStatusColor: Record<string, string | undefined> = Object.fromEntries(
  Object.values(STATUS).map(({ value, color }) => [value, color]),
);

const optionsOf = (keys: Key[]) => keys.map(key => ({ value: STATUS[key].value, label: STATUS[key].label }));

/** The statuses that an opportunity can have on the customer's side, and on the merchants' side. */
export const businessStatusOptions = {
  customer: optionsOf((Object.keys(STATUS) as Key[]).filter(key => key !== 'ClientDefat')),
  sublet: optionsOf([
    'InSchedule',
    'ScheduleComplete',
    'EstimateWaitApproval',
    'WaitApproval',
    'Approved',
    'ApprovalFailed',
    'Defeat',
    'ClientDefat',
    'WaitSignContract',
    'SignedContract',
  ]),
};
