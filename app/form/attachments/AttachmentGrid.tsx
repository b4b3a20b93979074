import { ActivityIndicator, StyleSheet, TouchableOpacity, View } from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import { pictureAddress } from '@/VyComponent/base/picture/pictureAddress';
import { color, FontSize } from '@/VyComponent/base/theme';
import { VyImageView } from '@/VyComponent/base/VyImageView';
import { VyText } from '@/VyComponent/base/VyText';
import { PdfPages } from '@/platform/PdfPages';
import { pickFiles, type Source } from '../upload/pickFiles';
import { AttachmentTile, TILE, TilePicture } from './AttachmentTile';
import { type FileAttachment, isPdf, toAttachment } from './FileAttachment';
import { useUploads } from './useUploads';

interface AttachmentGridProps {
  files: readonly FileAttachment[];
  /** Lets the user add and remove files. */
  edit?: {
    sources: readonly Source[];
    maxSize: number;
    /** Lets the user pick several files at once. */
    multiple: boolean;
    label: string;
    hint: string;
    onChange?: (files: FileAttachment[]) => void;
  };
}

/** Pictures and documents as tiles; a press opens them. */
export function AttachmentGrid({ files, edit }: AttachmentGridProps) {
  const { waiting, isSending, isChoosing, pick, retry, drop } = useUploads(results =>
    edit?.onChange?.([...files, ...results.map(toAttachment)]),
  );
  const room = edit ? edit.maxSize - files.length - waiting.length : 0;

  return (
    <View style={styles.grid}>
      {files.map((file, index) => (
        <AttachmentTile
          key={file.fileId ?? `${index} ${file.url}`}
          label={file.fileName ?? `图片${index + 1}`}
          onPress={() => $navigate('PdfAndImageView', { value: files, index })}
          onRemove={edit && (() => edit.onChange?.(files.filter(other => other !== file)))}
        >
          <Preview {...file} />
        </AttachmentTile>
      ))}
      {waiting.map(file => (
        <AttachmentTile
          key={file.uri}
          label={file.name}
          state={isSending ? 'sending' : 'failed'}
          onPress={retry}
          onRemove={() => drop(file)}
        >
          <Preview fileName={file.name} sourceURL={file.uri} />
        </AttachmentTile>
      ))}
      {edit && room > 0 && (
        <TouchableOpacity
          accessibilityRole="button"
          style={[TILE, styles.add]}
          onPress={() => pick(() => pickFiles(edit.sources, edit.multiple ? room : 1))}
        >
          {isChoosing ? (
            <ActivityIndicator size="small" color={color.red} style={styles.camera} />
          ) : (
            <VyImageView name="form_icon_camera" style={styles.camera} />
          )}
          {[edit.label, edit.hint].map(text => (
            <VyText key={text} style={styles.hint} selectable={false}>
              {text}
            </VyText>
          ))}
        </TouchableOpacity>
      )}
    </View>
  );
}

function Preview(file: FileAttachment) {
  const address = pictureAddress(file.sourceURL ?? file.url);
  if (!isPdf(file)) return <TilePicture uri={address} />;
  return <View style={styles.page}>{!!address && <PdfPages uri={address} firstOnly />}</View>;
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: px2dp(8), paddingVertical: px2dp(4) },
  page: { flex: 1, pointerEvents: 'none' },
  add: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: px2dp(4),
    backgroundColor: color.line_tertiary,
  },
  camera: { width: px2dp(20), height: px2dp(15), marginBottom: px2dp(4) },
  hint: { fontSize: FontSize.fs_10, color: color.text_tertiary },
});
