import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, TouchableOpacity, View } from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import { doubleTapGuard } from '@/VyComponent/base/doubleTapGuard';
import { color } from '@/VyComponent/base/theme';
import { VyImageView } from '@/VyComponent/base/VyImageView';
import { VyText } from '@/VyComponent/base/VyText';

export interface AttachmentTileProps {
  /** The name for screen readers. */
  label: string;
  children: ReactNode;
  size?: { width: number; height: number };
  /** Set while the file isn't stored yet: its upload has failed and can be retried, or is in progress. */
  state?: 'failed' | 'sending';
  onPress?: () => void;
  onRemove?: () => void;
}

/** The picture of an attachment. On top of it are the button that removes it and the state of its upload. */
export function AttachmentTile({
  label,
  children,
  size = TILE,
  state,
  onPress,
  onRemove,
}: AttachmentTileProps) {
  return (
    <View style={size}>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={state === 'failed' ? `${label}，重试` : label}
        style={styles.picture}
        onPress={onPress}
      >
        {children}
        {state && (
          <View style={styles.cover}>
            {state === 'sending' ? (
              <ActivityIndicator color="white" />
            ) : (
              <>
                <VyText style={styles.failed}>未上传</VyText>
                <VyText style={styles.retry}>重试</VyText>
              </>
            )}
          </View>
        )}
      </TouchableOpacity>
      {onRemove && (
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={`删除${label}`}
          style={styles.remove}
          onPress={() => {
            doubleTapGuard.block();
            onRemove();
          }}
        >
          <VyImageView name="form_icon_delete_black" style={styles.badge} />
        </TouchableOpacity>
      )}
    </View>
  );
}

/** A picture that fills its tile. Private ones show too, as pictures in forms are the user's own. */
export const TilePicture = ({ uri }: { uri?: string }) => (
  <VyImageView source={{ uri }} showPrivate resizeMode="cover" style={styles.fill} />
);

export const TILE = { width: px2dp(76), height: px2dp(76) };

const styles = StyleSheet.create({
  picture: { flex: 1, borderRadius: px2dp(4), overflow: 'hidden' },
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0,0,0,0.55)',
  },
  failed: { color: 'white', fontSize: px2dp(12) },
  retry: { marginTop: px2dp(2), color: 'white', fontWeight: '600' },
  remove: {
    position: 'absolute',
    top: -px2dp(4),
    right: -px2dp(4),
    padding: px2dp(4),
    paddingLeft: px2dp(12),
    paddingBottom: px2dp(12),
  },
  fill: { width: '100%', height: '100%' },
  // The cross of this icon is transparent. It needs a white background to be visible on dark pictures.
  badge: { width: px2dp(16), height: px2dp(16), borderRadius: px2dp(8), backgroundColor: color.white },
});
