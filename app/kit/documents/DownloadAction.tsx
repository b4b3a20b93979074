import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { DownloadFile, type DownloadRequest, downloads } from '@/services/documents/DownloadFile';
import { viewFile } from '@/services/documents/viewFile';
import { px2dp } from '@/VyComponent/base/metrics';
import { VyText } from '@/VyComponent/base/VyText';
import { VyTouch } from '@/VyComponent/base/VyTouch';

/** The button of a file viewer. It downloads the file and shows the progress. After that, a press opens the file. */
export const DownloadAction = observer(function DownloadAction({ url = '', fileName }: DownloadRequest) {
  const [path, setPath] = useState<string>();
  const share = downloads.get(url);
  const text = share === undefined ? '下载' : `${Math.round(share * 100)}%`;
  return (
    <VyTouch
      disabled={share !== undefined}
      style={{ paddingHorizontal: px2dp(12) }}
      onPress={() => {
        if (!url) return $toast('文件不存在~!');
        return path ? viewFile(path) : DownloadFile({ url, fileName }, setPath);
      }}
    >
      <VyText selectable={false}>{path ? '打开' : text}</VyText>
    </VyTouch>
  );
});
