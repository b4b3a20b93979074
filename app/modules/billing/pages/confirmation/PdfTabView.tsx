import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FilePager } from '@/app-components/FilePager';
import { BottomActionBar } from '@/kit/screen/BottomActionBar';
import { PageTabs } from '@/kit/screen/PageTabs';
import { useParams } from '@/kit/screen/useParams';
import { formatDate } from '@/services/dates';
import { DownloadFile } from '@/services/documents/DownloadFile';
import { color } from '@/VyComponent/base/theme';
import { VyTitleBar } from '@/VyComponent/base/VyTitleBar';
import type { BillFile, OpenBill } from '../Bill';
import { isSettling } from '../billState';
import { Settlement } from './Settlement';

declare module '@/services/screens' {
  interface Screens {
    PdfTabView: {
      value: readonly BillFile[];
      title?: string;
      /** The bill, for the tab that shows its settlement. */
      details?: OpenBill;
    };
  }
}

/** Shows the confirmations of a merchant's rent and service fee, and the settlement with the merchant. */
export function PdfTabView() {
  const { value: files = [], title = '账单预览', details } = useParams<'PdfTabView'>({ value: [] });
  const pageOf = (name: string, type: BillFile['filetype'], none: string) => ({
    name,
    page: <Files files={files.filter(({ filetype }) => filetype === type)} none={none} />,
  });
  return (
    <View style={styles.screen}>
      <VyTitleBar title={title} />
      {files.length > 0 && (
        <PageTabs
          swipeEnabled={false}
          tabs={[
            pageOf('租赁计费账单', 'rent', '暂无租赁账单'),
            pageOf('服务费账单', 'commission', '暂无服务账单'),
            ...(details && isSettling(details)
              ? [{ name: '结算明细', page: <Settlement bill={details} /> }]
              : []),
          ]}
        />
      )}
    </View>
  );
}

function Files({ files, none }: { files: BillFile[]; none: string }) {
  const [index, setIndex] = useState(0);
  const { url, fileName = `租赁订单${formatDate(new Date())}.pdf` } = files[index] ?? {};
  return (
    <View style={styles.page}>
      <View style={styles.page}>
        <FilePager files={files} onIndexChange={setIndex} />
      </View>
      <BottomActionBar
        title="下载账单确认件"
        onPress={() => (url ? DownloadFile({ url, fileName }) : $toast(none))}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color.white },
  page: { flex: 1 },
});
