import type { InfoCardItem } from '@/kit/InfoCard/InfoCardItem';
import { projectRows } from '@/modules/component/siteRecord/siteRows';
import { formatDate } from '@/services/dates';
import type { Suspension } from '../Suspension';

const moment = (time?: string) => formatDate(time, 'YYYY-MM-DD HH:mm');

/** The terms of the suspension that apply to its type. */
export function termRows(suspension: Suspension): InfoCardItem[] {
  const { type, certificateFiles = [] } = suspension;
  const isFestival = type === 'SPRING_FESTIVAL';
  const isRepair = type === 'REPAIR';
  return [
    { name: '报停起始时间', value: moment(suspension.beginTime) },
    { name: '报停结束时间', value: moment(suspension.endTime) },
    { name: '是否收取手柄', value: suspension.takeHandleDesc, visible: !isRepair },
    { name: '故障原因', value: suspension.repairReasonDesc, visible: isRepair },
    { name: '报停原因', value: suspension.reasonTypeDesc, visible: type === 'SELF_REASON' },
    { name: '维修说明', value: suspension.repairRemark, visible: isRepair },
    { name: '报停原因说明', value: suspension.reasonExplain, visible: !isFestival && !isRepair },
    {
      name: '报停凭证',
      value: certificateFiles,
      type: 'imgList',
      visible: !isFestival && certificateFiles.length > 0,
    },
  ];
}

/** The building site and its contact person. */
export const siteRows = (
  suspension: Suspension,
  contact: string,
  firstContactsName?: string,
  firstContactsPhone?: string,
): InfoCardItem[] =>
  projectRows(
    { ...suspension, firstContactsName, firstContactsPhone },
    { name: '详细地址', place: suspension.projectAddr },
    contact,
  );
