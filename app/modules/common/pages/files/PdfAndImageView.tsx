import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FilePager } from '@/app-components/FilePager';
import { isPdf } from '@/form/attachments/FileAttachment';
import { useParams } from '@/modules/component/screen/useParams';
import { BusinessWebView } from '@/modules/component/webPages/BusinessWebView';
import { formatDate } from '@/services/dates';
import type { StoredFile } from '@/services/documents/StoredFile';
import { color } from '@/VyComponent/base/theme';
import { VyTitleBar } from '@/VyComponent/base/VyTitleBar';
import { DownloadAction } from '@/modules/component/documents/DownloadAction';

declare module '@/services/screens' {
  interface Screens {
    PdfAndImageView: {
      value: readonly StoredFile[];
      /** The file shown first. */
      index?: number;
      title?: string;
    };
  }
}

const nameOf = (file: StoredFile): string =>
  file.fileName || `租赁订单${formatDate(new Date())}.${isPdf(file) ? 'pdf' : file.extension || 'jpg'}`;

/** The files that were uploaded for a record. */
export function PdfAndImageView() {
  const {
    value: files = [],
    index: first = 0,
    title = '文件预览',
  } = useParams<'PdfAndImageView'>({ value: [] });
  const [index, setIndex] = useState(first);
  const shown = files[index];
  return (
    <View style={styles.screen}>
      <VyTitleBar
        title={title}
        rightComponent={shown && <DownloadAction key={index} url={shown.url} fileName={nameOf(shown)} />}
      />
      <FilePager
        files={files}
        index={first}
        onIndexChange={setIndex}
        renderOther={file => <BusinessWebView uri="/viewer" routeParams={{ files: [file], hideBar: true }} />}
      />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: color.white } });
