import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isPdf } from '@/form/attachments/FileAttachment';
import { useWindowSize } from '@/platform/window';
import { DownloadFile } from '@/services/documents/DownloadFile';
import type { StoredFile } from '@/services/documents/StoredFile';
import { Placeholder } from '@/VyComponent/base/list/Placeholder';
import { PdfDocument } from '@/VyComponent/base/PdfDocument';
import { isPrivateFile } from '@/VyComponent/base/picture/pictureAddress';
import { VyImageView } from '@/VyComponent/base/VyImageView';
import { VyTouch } from '@/VyComponent/base/VyTouch';
import { Style } from './Style';

interface FilePagerProps {
  files: readonly StoredFile[];
  /** The file shown first. */
  index?: number;
  onIndexChange?: (index: number) => void;
  /** Renders the files that aren't PDFs. By default, they are shown as pictures. */
  renderOther?: (file: StoredFile) => ReactNode;
}

const showPicture = (file: StoredFile) => <Picture file={file} />;

/** Shows a record's files one at a time. Buttons lead to the next file, because swipes turn the pages of a PDF. */
export function FilePager({
  files,
  index: first = 0,
  onIndexChange,
  renderOther = showPicture,
}: FilePagerProps) {
  const [index, setIndex] = useState(first);
  const file = files[index];
  if (!file) return <Placeholder icon="empty" text="暂无文件" />;

  const turn = (step: number) => {
    setIndex(index + step);
    onIndexChange?.(index + step);
  };

  return (
    <View style={styles.pager}>
      <View key={index} style={styles.file}>
        {isPdf(file) ? <PdfDocument uri={file.url ?? ''} /> : renderOther(file)}
      </View>
      {files.length > 1 && (
        <View style={styles.bar}>
          <Turn label="上一个" disabled={index === 0} onPress={() => turn(-1)} />
          <View style={styles.dots}>
            {files.map((_, at) => (
              <View key={at} style={[styles.dot, at === index && styles.active]} />
            ))}
          </View>
          <Turn forward label="下一个" disabled={index === files.length - 1} onPress={() => turn(1)} />
        </View>
      )}
    </View>
  );
}

function Picture({ file }: { file: StoredFile }) {
  const { url = '' } = file;
  // The wrapper of a pressable picture has no size of its own that the picture could fill.
  const { width, height } = useWindowSize();
  // A private picture isn't displayed; a press downloads it.
  const isPrivate = isPrivateFile(url);
  return (
    <View style={styles.page}>
      <VyImageView
        source={{ uri: url }}
        viewImage={!isPrivate}
        style={{ width: width - 32, height: height - 240 }}
        onPress={isPrivate ? () => DownloadFile(file) : undefined}
      />
    </View>
  );
}

interface TurnProps {
  label: string;
  forward?: boolean;
  disabled: boolean;
  onPress: () => void;
}

const Turn = ({ label, forward, disabled, onPress }: TurnProps) => (
  <VyTouch
    accessibilityLabel={label}
    disabled={disabled}
    style={[styles.turn, disabled && styles.off]}
    onPress={onPress}
  >
    <VyImageView name="option_icon_right" rotate={forward ? 0 : 180} style={styles.arrow} />
  </VyTouch>
);

const styles = StyleSheet.create({
  pager: { flex: 1 },
  file: { flex: 1 },
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  bar: { height: 56, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16 },
  turn: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: Style.colors.BACKGROUND,
  },
  off: { opacity: 0.4 },
  arrow: { width: 16, height: 16 },
  dots: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 6 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: Style.colors.LINE },
  active: { backgroundColor: Style.colors.PRIMARY },
});
