import { ActivityIndicator, StyleSheet, TouchableOpacity, View } from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import { pictureAddress } from '@/VyComponent/base/picture/pictureAddress';
import { doubleTapGuard } from '@/VyComponent/base/doubleTapGuard';
import { color, FontSize } from '@/VyComponent/base/theme';
import { VyImageView } from '@/VyComponent/base/VyImageView';
import { VyText } from '@/VyComponent/base/VyText';
import { VyTouch } from '@/VyComponent/base/VyTouch';
import { type FileKind, getDeviceFile } from '@/services/phone/getDeviceFile';
import { OPEN_URL } from '@/services/phone/OPEN_URL';
import { ChosenRow } from '../ChosenRow';
import { FieldRow, type FieldRowProps } from '../FieldRow';
import type { WidgetProps } from '../fields';
import { lineStyle } from '../listStyles';
import type { UploadResult } from '../upload/UploadResult';
import { useUploads } from './useUploads';

interface StoredDocument extends Partial<UploadResult> {
  fileId?: string;
  extension?: string;
}

interface FormFileUploadProps
  extends WidgetProps<StoredDocument[]>, Omit<FieldRowProps, 'right' | 'children'> {
  placeholder?: string;
  maxSize?: number;
  /** Kinds of documents that can be picked. */
  fileTypes?: FileKind[];
}

/** A field for documents, listed by name. */
export function FormFileUpload({
  value,
  placeholder = '请选择文件',
  maxSize = Infinity,
  fileTypes,
  onChange,
  ...row
}: FormFileUploadProps) {
  const documents = value ?? [];
  const { waiting, isSending, isChoosing, pick, retry, drop } = useUploads(results =>
    onChange?.([
      ...documents,
      ...results.map(result => ({ ...result, extension: result.fileType, fileId: result.id })),
    ]),
  );
  const count = documents.length + waiting.length;

  const choose = async () => {
    const file = await getDeviceFile({ fileTypes });
    return file ? [file] : [];
  };
  return (
    <FieldRow
      {...row}
      busy={row.busy || isChoosing}
      right={
        <ChosenRow
          title={row.title}
          text=""
          placeholder={placeholder}
          icon="form_icon_attachment"
          onPress={() => count < maxSize && void pick(choose)}
        />
      }
    >
      {count > 0 && (
        <View style={[styles.list, lineStyle.top]}>
          {documents.map((document, index) => (
            <DocumentLine
              key={document.fileId ?? index}
              name={document.fileName ?? ''}
              onPress={() => OPEN_URL(pictureAddress(document.url))}
              onRemove={() => onChange?.(documents.filter(other => other !== document))}
            />
          ))}
          {waiting.map(file => (
            <DocumentLine
              key={file.uri}
              name={file.name}
              state={isSending ? 'sending' : 'failed'}
              onPress={retry}
              onRemove={() => drop(file)}
            />
          ))}
        </View>
      )}
    </FieldRow>
  );
}

interface DocumentLineProps {
  name: string;
  state?: 'failed' | 'sending';
  onPress: () => void;
  onRemove: () => void;
}

const DocumentLine = ({ name, state, onPress, onRemove }: DocumentLineProps) => (
  <View style={styles.document}>
    <TouchableOpacity accessibilityRole="link" style={styles.name} onPress={onPress}>
      <VyText style={styles.nameText} numberOfLines={1} selectable={false}>
        {name}
      </VyText>
    </TouchableOpacity>
    {state === 'sending' && <ActivityIndicator size="small" color={color.red} />}
    {state === 'failed' && (
      <VyTouch onPress={onPress}>
        <VyText style={styles.retry}>未上传，重试</VyText>
      </VyTouch>
    )}
    <VyTouch
      accessibilityLabel={`删除${name}`}
      onPress={() => {
        doubleTapGuard.block();
        onRemove();
      }}
    >
      <VyImageView name="form_icon_delete_gray" style={styles.remove} />
    </VyTouch>
  </View>
);

const styles = StyleSheet.create({
  list: { marginLeft: px2dp(16), marginRight: px2dp(12), paddingTop: px2dp(8), paddingBottom: px2dp(8) },
  document: { minHeight: px2dp(40), flexDirection: 'row', alignItems: 'center', gap: px2dp(10) },
  name: { flex: 1, paddingVertical: px2dp(10) },
  nameText: { color: color.red, textDecorationLine: 'underline', fontSize: FontSize.fs_13 },
  retry: { fontSize: FontSize.fs_12, color: color.text_secondary },
  remove: { width: px2dp(16), height: px2dp(16) },
});
