import { api } from '@/api/api';
import { toList } from '@/api/normalizeReply';
import { getCooperationModeName } from '@/modules/component/opportunity/cooperationMode';
import { SysNoticeBar } from '@/kit/display/SysNoticeBar';
import type { InfoCardItem } from '@/kit/InfoCard/InfoCardItem';
import { DetailScreen } from '@/kit/screen/DetailScreen';
import { type RecordSection, RecordSections } from '@/kit/screen/RecordSections';
import { operatorContactRow } from './operatorContactRow';
import type { TimesheetOperator, DeskScheduleBaseInfo } from './DeskScheduleBaseInfo';

declare module '@/services/screens' {
  interface Screens {
    DeskScheduleDetails: {
      workBaseInfoId?: string;
      operatorId?: string;
      entryTime?: string;
      leaseBeginTime?: string;
    };
  }
}

const operatorRows = ({ operatorInfoList }: DeskScheduleBaseInfo): InfoCardItem[] => {
  const people = toList<TimesheetOperator>(operatorInfoList);
  return (people.length ? people : [{}]).map((person, index) =>
    operatorContactRow(index ? ' ' : '操作手', person),
  );
};

const sections = (base: DeskScheduleBaseInfo): RecordSection[] => [
  {
    title: '订单信息',
    rows: [
      { name: '承租方', value: base.lesseeName },
      { name: '工程名称', value: base.projectName },
      { name: '服务单编号', value: base.serviceDeviceCode },
      { name: '项目地点', value: base.deliveryPlace },
      { name: '合作模式', value: getCooperationModeName(base.cooperationMode) },
      { name: '预计进场时间', value: base.preEntryTime },
      { name: '预计离场时间', value: base.preLeaveTime },
      { name: '实际起租时间', value: base.leaseBeginTime },
      { name: '实际退租时间', value: base.leaseEndTime },
    ],
  },
  {
    title: '设备信息',
    rows: [
      { name: '设备品类', value: base.deviceCategoryName },
      { name: '设备规格', value: base.deviceName },
      { name: '二维码ID', value: base.qrCode },
      { name: '设备编号', value: base.serialNumber },
      ...operatorRows(base),
    ],
  },
];

/** The data that all timesheets of a machine on its site share. `WorkOrderDetails` shows a single one. */
export const DeskScheduleDetails = () => (
  <DetailScreen
    title="详情"
    idKey="workBaseInfoId"
    load={workBaseInfoId => api.deskSchedule.detailBaseInfo({ workBaseInfoId })}
    header={() => <SysNoticeBar />}
    tabs={base => [{ name: '基本信息', page: <RecordSections sections={sections(base)} /> }]}
  />
);
