import { Observer, observer } from 'mobx-react-lite';
import { type ReactElement, useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Table } from '@/app-components/Table';
import { USER_PROTOCOL_URL } from '@/config/env';
import { ask } from '@/kit/screen/ask';
import { useParams } from '@/kit/screen/useParams';
import type { DownloadRequest } from '@/services/documents/DownloadFile';
import {
  DOWNLOAD_STATUS,
  type DownloadRecord,
  downloadRecords,
  loadDownloads,
  openDownload,
  removeDownload,
  retryDownload,
  sizeText,
  startDownload,
} from '@/services/documents/downloadRecords';
import { checkPermission, PERMISSION } from '@/services/phone/checkPermission';
import { color } from '@/VyComponent/base/theme';
import { VyButton } from '@/VyComponent/base/VyButton';
import { VyHomeIndicatorPlaceholder } from '@/VyComponent/base/VyHomeIndicatorPlaceholder';
import { VyImageView } from '@/VyComponent/base/VyImageView';
import { VyText } from '@/VyComponent/base/VyText';
import { VyTitleBar } from '@/VyComponent/base/VyTitleBar';

declare module '@/services/screens' {
  interface Screens {
    DownloadList: { downloadParams?: DownloadRequest } | undefined;
  }
}

const { error, complete, downloading } = DOWNLOAD_STATUS;

const AGREEMENT: DownloadRequest = { url: USER_PROTOCOL_URL, fileName: '注册协议.html' };

/** A cell that re-renders when its download changes. */
const observed = (draw: (record: DownloadRecord) => ReactElement) => (record: DownloadRecord) => (
  <Observer>{() => draw(record)}</Observer>
);

function renderName(record: DownloadRecord) {
  const { status, fileName } = record;
  const isThere = status === complete;
  return (
    <VyText
      accessibilityRole={isThere ? 'link' : undefined}
      style={[styles.text, isThere && styles.link, status === error && styles.gone]}
      onPress={isThere ? () => openDownload(record) : undefined}
    >
      {fileName}
    </VyText>
  );
}

function renderStatus(record: DownloadRecord) {
  const { status, progress } = record;
  if (status === downloading) {
    return (
      <View style={styles.bar} accessibilityRole="progressbar" aria-valuenow={progress * 100}>
        <View style={[styles.arrived, { width: `${progress * 100}%` }]} />
      </View>
    );
  }
  if (status === error) {
    return (
      <VyText
        accessibilityRole="button"
        style={[styles.text, styles.link, styles.failed]}
        onPress={() => retryDownload(record)}
      >
        重新下载
      </VyText>
    );
  }
  return <VyText style={styles.text}>{status === complete ? '完成' : '等待下载'}</VyText>;
}

const columns = [
  { title: '文件名', width: 150, render: observed(renderName) },
  {
    title: '大小',
    width: 50,
    render: observed(({ size }) => <VyText style={styles.text}>{sizeText(size)}</VyText>),
  },
  { title: '状态', width: 80, render: observed(renderStatus) },
  {
    title: '操作',
    render: (record: DownloadRecord) => (
      <VyImageView
        name="option_icon_delete"
        accessibilityLabel={`删除${record.fileName}`}
        style={styles.icon}
        onPress={() => removeDownload(record)}
      />
    ),
  },
];

/** The files that the app has downloaded or is downloading. */
export const DownloadList = observer(function DownloadList() {
  const { downloadParams } = useParams<'DownloadList'>();
  useEffect(() => {
    void loadDownloads();
    void checkPermission(PERMISSION.WRITE_EXTERNAL_STORAGE);
  }, []);

  useEffect(() => {
    const { url, fileName } = downloadParams ?? {};
    if (!url || !fileName) return;
    // Asks first, as a link from outside the app may have opened this screen.
    void ask({ title: '下载文件', text: fileName, confirm: '下载' }).then(isWanted => {
      if (isWanted) void startDownload({ url, fileName });
    });
  }, [downloadParams]);

  return (
    <View style={styles.screen}>
      <VyTitleBar title="下载列表" />
      <ScrollView contentContainerStyle={styles.content}>
        <Table columns={columns} data={downloadRecords.slice()} />
        <VyButton title="下载注册协议" style={styles.button} onPress={() => void startDownload(AGREEMENT)} />
      </ScrollView>
      <VyHomeIndicatorPlaceholder />
    </View>
  );
});

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color.white },
  content: { paddingHorizontal: 12 },
  text: { fontSize: 11 },
  link: { textDecorationLine: 'underline' },
  gone: { textDecorationLine: 'line-through' },
  failed: { color: color.red },
  icon: { width: 18, height: 18 },
  bar: { width: 80, height: 10, marginTop: 4, borderWidth: 1, borderColor: '#d1d1d1' },
  arrived: { flex: 1, backgroundColor: '#009100' },
  button: { marginTop: 16 },
});
