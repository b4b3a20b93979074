import { StyleSheet } from 'react-native';
import { api } from '@/api/api';
import { Banner } from '@/app-components/Banner';
import { TipBar } from '@/kit/display/TipBar';
import { TransferredFrom } from '@/modules/component/order/transferred';
import { DetailScreen } from '@/kit/screen/DetailScreen';
import { RecordSections } from '@/kit/screen/RecordSections';
import { formatDate } from '@/services/dates';
import { px2dp } from '@/VyComponent/base/metrics';
import { color } from '@/VyComponent/base/theme';
import { VyText } from '@/VyComponent/base/VyText';
import { MachineLines } from '@/modules/component/siteRecord/MachineLines';
import type { EnterApply } from '../records/EnterApply';
import { SiteCard } from '@/modules/component/siteRecord/SiteCard';
import {
  enterApplyActions,
  enterApplyFacts,
  enterApplyLines,
  enterApplySections,
  obstacleOf,
  entryDeviceParams,
} from './enterApply';

declare module '@/services/screens' {
  interface Screens {
    EnterApplyDetail: { enterApplyId: string };
  }
}

/** An application for machines on a site (进场申请): which ones, when and where, and its progress. */
export const EnterApplyDetail = () => (
  <DetailScreen
    title="进场申请单详情"
    idKey="enterApplyId"
    load={enterApplyId => api.enter.enterApplyDetail({ enterApplyId })}
    actions={enterApplyActions}
  >
    {apply => <RecordSections header={<Head apply={apply} />} sections={enterApplySections(apply)} />}
  </DetailScreen>
);

function Head({ apply }: { apply: EnterApply }) {
  const obstacle = obstacleOf(apply);
  const lines = enterApplyLines(apply);
  return (
    <>
      {apply.isAddMachineApply && <Banner type="info">本次进场申请为加机进场</Banner>}
      <SiteCard
        record={apply}
        title={apply.customerName}
        subTitle={['预期进场时间', formatDate(apply.preEntryTime, 'YYYY-MM-DD HH:mm')]}
        mark={apply.isAddMachineApply && '加机'}
        facts={enterApplyFacts(apply)}
      >
        <TransferredFrom {...apply} />
        {obstacle && <TipBar text={<VyText style={styles.obstacle}>{obstacle}</VyText>} style={styles.tip} />}
      </SiteCard>
      {lines.length > 0 && (
        <MachineLines
          title="设备信息"
          lines={lines}
          link="进场设备清单"
          onPress={() => $navigate('EnterDeviceList', entryDeviceParams(apply))}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  tip: { marginHorizontal: px2dp(12), borderRadius: px2dp(4) },
  obstacle: { color: color.text_tip_blue },
});
