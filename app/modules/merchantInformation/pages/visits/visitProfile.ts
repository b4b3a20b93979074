import { addressText } from '@/kit/display/addressText';
import type { RecordSection } from '@/kit/screen/RecordSections';
import { hasOtherPurpose } from '@/modules/component/visit/purposes';
import { visitKinds, type VisitType } from '@/modules/component/visit/visitKinds';
import type { Visit } from '@/modules/component/visit/visits';
import { formatDate } from '@/services/dates';

/** Everything recorded about a visit. */
export function visitProfile(type: VisitType, visit: Visit): RecordSection[] {
  const { name, target, hasProject, purposes } = visitKinds[type];
  const { addressModel } = visit;
  const codes = visit.objectModels?.map(({ visitObjective }) => visitObjective);
  return [
    {
      rows: [
        { name: '拜访记录编码', value: visit.code },
        { name: `${name}名称`, value: visit[`${target}Name`] },
      ],
    },
    {
      rows: [
        { name: '关联工程', value: visit.projectName, visible: !!hasProject },
        { name: '拜访目的', value: purposes.toFieldValue(visit).label },
        { name: '拜访目的说明', value: visit.visitObjectiveMsg, visible: hasOtherPurpose(codes) },
        { name: '拜访方式', value: visit.visitModeLabel },
        { name: '拜访对象', value: visit.visitor },
        { name: '拜访对象职务', value: visit.visitorTitle },
        { name: '拜访时间', value: formatDate(visit.visitTime, 'YYYY-MM-DD HH:mm') },
        { name: '描述/总结', value: visit.summary },
        { name: '下次拜访时间', value: visit.nextVisitTime },
        { name: '照片', value: visit.pictures, type: 'imgList' },
        { ...addressModel, name: '所在位置', value: addressText(addressModel ?? {}), type: 'location' },
      ],
    },
  ];
}
