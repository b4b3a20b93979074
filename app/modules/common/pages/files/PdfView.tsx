import { StyleSheet, View } from 'react-native';
import { useParams } from '@/kit/screen/useParams';
import { formatDate } from '@/services/dates';
import { PdfDocument } from '@/VyComponent/base/PdfDocument';
import { color } from '@/VyComponent/base/theme';
import { VyTitleBar } from '@/VyComponent/base/VyTitleBar';
import { DownloadAction } from '@/kit/documents/DownloadAction';

declare module '@/services/screens' {
  interface Screens {
    PdfView: { url: string; title?: string; fileName?: string; prohibitDownload?: boolean };
  }
}

/** Shows a PDF document, with a button to download it. */
export function PdfView() {
  const { url = '', title = '文件查看', fileName, prohibitDownload } = useParams<'PdfView'>();
  const name = fileName ?? `机械租赁合同${formatDate(new Date())}.pdf`;
  return (
    <View style={styles.screen}>
      <VyTitleBar
        title={title}
        rightComponent={!prohibitDownload && <DownloadAction key={url} url={url} fileName={name} />}
      />
      <PdfDocument uri={url} />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: color.white } });
