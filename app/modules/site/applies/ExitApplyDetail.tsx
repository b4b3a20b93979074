import { api } from '@/api/api';
import { DetailScreen } from '@/kit/screen/DetailScreen';
import { RecordSections } from '@/kit/screen/RecordSections';
import { MachineLines } from '@/modules/component/siteRecord/MachineLines';
import { SiteCard } from '@/modules/component/siteRecord/SiteCard';
import type { ExitApply } from '../records/ExitApply';
import { exitApplyActions, exitApplyFacts, exitApplySections, exitLine, exitDeviceParams } from './exitApply';

declare module '@/services/screens' {
  interface Screens {
    ExitApplyDetail: { exitApplyId: string };
  }
}

/** An application to take machines off a site (退场申请): which ones and when, and its progress. */
export const ExitApplyDetail = () => (
  <DetailScreen
    title="退场申请单详情"
    idKey="exitApplyId"
    load={exitApplyId => api.exit.exitApplyDetail({ exitApplyId })}
    actions={exitApplyActions}
  >
    {apply => <RecordSections header={<Head apply={apply} />} sections={exitApplySections(apply)} />}
  </DetailScreen>
);

const Head = ({ apply }: { apply: ExitApply }) => (
  <>
    <SiteCard
      record={apply}
      title={apply.customerName}
      subTitle={['退场申请单编号', apply.code]}
      facts={exitApplyFacts(apply)}
    />
    {apply.exitApplyDevices?.length > 0 && (
      <MachineLines
        title="设备信息"
        lines={apply.exitApplyDevices.map(exitLine)}
        link="退场设备清单"
        onPress={() => $navigate('ExitDeviceList', exitDeviceParams(apply))}
      />
    )}
  </>
);
