import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FilePager } from '@/app-components/FilePager';
import { useParams } from '@/kit/screen/useParams';
import { BusinessWebView } from '@/kit/webPages/BusinessWebView';
import { formatDate } from '@/services/dates';
import { fileNameOf } from '@/services/documents/fileName';
import type { StoredFile } from '@/services/documents/StoredFile';
import { color } from '@/VyComponent/base/theme';
import { VyTitleBar } from '@/VyComponent/base/VyTitleBar';
import { DownloadAction } from '@/kit/documents/DownloadAction';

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

/** Some files have neither a name nor an extension, so their type is taken from the URL. */
function nameOf({ fileName, extension, url }: StoredFile): string {
  const [, ending = 'pdf'] = /\.(\w+)$/.exec(extension ? `.${extension}` : fileNameOf('', url ?? '')) ?? [];
  return fileName || `租赁订单${formatDate(new Date())}.${ending.toLowerCase()}`;
}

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
