import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import { useImageViewer } from '@/VyComponent/base/picture/ImageViewerContext';
import { VyImageView } from '@/VyComponent/base/VyImageView';
import { PICTURE_SOURCES, pickFiles } from '../upload/pickFiles';
import { type FileAttachment, toAttachment } from './FileAttachment';
import { AttachmentTile, TilePicture } from './AttachmentTile';
import type { IdCardSide } from './idCardImages';
import { useUploads } from './useUploads';

const BLANK = { idCardFront: 'form_icon_id_card_front', idCardBack: 'form_icon_id_card_behind' } as const;

interface IdCardSlotProps {
  side: IdCardSide;
  /** The name for screen readers. */
  label: string;
  picture?: FileAttachment;
  /** Without it, the card is read-only. */
  onChange?: (pictures: FileAttachment[]) => void;
}

/** One side of an identity card. */
export function IdCardSlot({ side, label, picture, onChange }: IdCardSlotProps) {
  const viewer = useImageViewer();
  // A picture that was just uploaded is shown from the phone, not downloaded again.
  const [fresh, setFresh] = useState<FileAttachment>();
  const { waiting, isSending, isChoosing, pick, retry, drop } = useUploads(([result]) => {
    if (!result) return;
    const { sourceURL, ...stored } = toAttachment(result);
    setFresh({ ...stored, sourceURL });
    onChange?.([stored]);
  });

  const [file] = waiting;
  if (file || isChoosing) {
    return (
      <AttachmentTile
        label={label}
        size={CARD}
        state={isSending || isChoosing ? 'sending' : 'failed'}
        onPress={retry}
        onRemove={file && (() => drop(file))}
      >
        {file && <TilePicture uri={file.uri} />}
      </AttachmentTile>
    );
  }
  if (picture) {
    const url = (picture.url === fresh?.url && fresh?.sourceURL) || picture.url || '';
    return (
      <AttachmentTile
        label={label}
        size={CARD}
        onPress={() => viewer?.showImageViewer([{ url }])}
        onRemove={onChange && (() => onChange([]))}
      >
        <TilePicture uri={url} />
      </AttachmentTile>
    );
  }
  return (
    <VyImageView
      name={BLANK[side]}
      resizeMode="cover"
      accessibilityLabel={label}
      style={styles.blank}
      onPress={onChange && (() => pick(() => pickFiles(PICTURE_SOURCES.all, 1)))}
    />
  );
}

const CARD = { width: px2dp(90), height: px2dp(59) };

const styles = StyleSheet.create({
  blank: CARD,
});
