import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { api } from '@/api/api';
import { isPdf } from '@/form/attachments/FileAttachment';
import { EmptyView } from '@/kit/display/EmptyView';
import { InfoCard } from '@/kit/InfoCard/InfoCard';
import { lastKnown } from '@/kit/screen/lastKnown';
import { LoadState } from '@/kit/screen/LoadState';
import { PageTabs } from '@/kit/screen/PageTabs';
import { remountOnNewParams } from '@/kit/screen/useParamsKey';
import { useParams } from '@/kit/screen/useParams';
import { useRequest } from '@/kit/screen/useRequest';
import { px2dp } from '@/VyComponent/base/metrics';
import { color, FontSize } from '@/VyComponent/base/theme';
import { VyScroll } from '@/VyComponent/base/VyScroll';
import { VyText } from '@/VyComponent/base/VyText';
import { VyTitleBar } from '@/VyComponent/base/VyTitleBar';
import type { BillFile } from '../Bill';
import { loadBillFiles } from '../confirmation/billFiles';

declare module '@/services/screens' {
  interface Screens {
    BillLog: {
      billId: string;
      /** The id of the bill for the service fee. Its log has a tab of its own. */
      commissionBillId?: string;
      isServiceBill?: boolean;
    };
  }
}

declare module '@/api/Calls' {
  interface Calls {
    'billing.billLog': (query: { billId: string }) => BillLogEntry[];
  }
}

interface BillLogEntry {
  /** What was done. */
  businessTypeDesc?: string;
  operatorTime?: string;
  /** Who did it. "UNKNOWN" if the system did. */
  operatorName?: string;
}

/** Shows who did what with a bill, and the files of its confirmation on paper. */
export const BillLog = remountOnNewParams(function BillLog() {
  const { billId, commissionBillId, isServiceBill = false } = useParams<'BillLog'>();
  const rent = <Log billId={billId} showsFiles />;
  return (
    <View style={styles.screen}>
      <VyTitleBar title="查看日志" />
      {isServiceBill ? (
        <PageTabs
          tabs={[
            { name: '租赁计费账单', page: rent },
            { name: '服务费账单', page: <Log billId={commissionBillId} /> },
          ]}
        />
      ) : (
        rent
      )}
    </View>
  );
});

function Log({ billId = '', showsFiles = false }: { billId?: string; showsFiles?: boolean }) {
  const [loadFiles] = useState(() => lastKnown(loadBillFiles, []));
  const request = useRequest(
    async () => {
      const [entries, files] = await Promise.all([
        api.billing.billLog({ billId }),
        showsFiles ? loadFiles({ confirmType: 'PAPER' }, billId, 'rent', 'jpg') : undefined,
      ]);
      return { entries, files };
    },
    { refreshOnWindowFocus: true },
  );
  if (!request.data) return <LoadState request={request} />;
  const { entries, files } = request.data;
  return (
    <VyScroll contentContainerStyle={styles.content}>
      <View style={styles.box}>
        {entries.map((entry, index) => (
          <Entry key={index} {...entry} />
        ))}
        {entries.length === 0 && <EmptyView tip="暂无数据" />}
      </View>
      {files && <PaperFiles files={files} />}
    </VyScroll>
  );
}

const Entry = ({ businessTypeDesc, operatorTime, operatorName }: BillLogEntry) => (
  <View style={styles.entry}>
    <View style={styles.done}>
      <VyText>{businessTypeDesc || '无'}</VyText>
      <VyText style={styles.time}>{operatorTime}</VyText>
    </View>
    <VyText style={styles.small}>{operatorName === 'UNKNOWN' ? '系统' : operatorName}</VyText>
  </View>
);

function PaperFiles({ files }: { files: BillFile[] }) {
  const documents = files.filter(isPdf);
  const pictures = files.filter(file => !isPdf(file));
  return (
    <InfoCard
      linearTitle="纸质账单确认件"
      content={[
        { type: 'imgList', value: pictures, visible: pictures.length > 0 || documents.length === 0 },
        { type: 'pdf&image', value: documents, visible: documents.length > 0 },
      ]}
    />
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color.bg_secondary },
  content: { padding: px2dp(8), gap: px2dp(10) },
  box: { paddingHorizontal: px2dp(12), borderRadius: px2dp(8), backgroundColor: color.white },
  entry: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: px2dp(8),
    paddingVertical: px2dp(8),
    borderBottomWidth: 1,
    borderBottomColor: color.line_tertiary,
  },
  done: { flex: 1, gap: px2dp(2) },
  time: { color: color.text_tertiary, fontSize: FontSize.fs_12 },
  small: { fontSize: FontSize.fs_12 },
});
