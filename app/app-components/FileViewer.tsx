import { useState } from 'react';
import { View } from 'react-native';
import { DownloadFile } from '@/services/documents/DownloadFile';
import { Button } from './Button';
import { FilePager } from './FilePager';
import { Footer } from './Footer';

interface ViewedFile {
  url?: string;
  /** The address of the file if it has no `url`. */
  fileUrl?: string;
  fileName?: string;
  extension?: string;
}

interface FileViewerProps {
  value: readonly ViewedFile[];
  index?: number;
  onIndexChange?: (index: number) => void;
  downloadButtonText?: string;
  downloadDisabled?: boolean;
}

/**
 * Shows files one at a time, each with a download button.
 * @deprecated Open the screen `PdfAndImageView`.
 */
export function FileViewer({
  value,
  index: first = 0,
  onIndexChange,
  downloadButtonText = '下载',
  downloadDisabled = false,
}: FileViewerProps) {
  const [index, setIndex] = useState(first);
  const files = value.map(file => ({ ...file, url: file.url || file.fileUrl }));
  const shown = files[index];
  return (
    <View style={{ flex: 1 }}>
      <FilePager
        files={files}
        index={first}
        onIndexChange={next => {
          setIndex(next);
          onIndexChange?.(next);
        }}
      />
      {!downloadDisabled && shown && (
        <Footer>
          <Button fullWidth onPress={() => DownloadFile(shown)}>
            {downloadButtonText}
          </Button>
        </Footer>
      )}
    </View>
  );
}
