import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  type FileShare,
  type ImageShare,
  type LinkShare,
  type MiniProgramShare,
  wechat,
  type WechatScene,
} from '@/platform/wechat';
import { px2dp } from '@/VyComponent/base/metrics';
import type { OverlayHandle } from '@/VyComponent/base/Overlay';
import { color, FontSize } from '@/VyComponent/base/theme';
import { VyHomeIndicatorPlaceholder } from '@/VyComponent/base/VyHomeIndicatorPlaceholder';
import { VyImageView } from '@/VyComponent/base/VyImageView';
import { VySimpleModal } from '@/VyComponent/base/VySimpleModal';
import { VyText } from '@/VyComponent/base/VyText';
import { VyTouch } from '@/VyComponent/base/VyTouch';
import type { PictureName } from '@/VyComponent/common/images/images';

interface Target {
  label: string;
  /** The number that WeChat uses for this target. */
  scene: WechatScene;
  icon: PictureName;
  ground: string;
}

const TARGETS = {
  SESSION: { label: '微信好友', scene: 0, icon: 'icon_message', ground: '#07C160' },
  TIME_LINE: { label: '朋友圈', scene: 1, icon: 'icon_mask_group', ground: '#F2A200' },
} satisfies Record<string, Target>;

export type ShareScene = keyof typeof TARGETS;

/** Each of these opens the sheet to share something. That replaces what was offered before. */
export interface ShareModalHandle {
  shareLink: (share: LinkShare) => void;
  shareImage: (share: ImageShare) => void;
  shareFile: (share: FileShare) => void;
  shareMiniProgram: (share: MiniProgramShare) => void;
}

interface ShareModalProps {
  ref?: Ref<ShareModalHandle>;
  /** A line under the targets. */
  hintText?: string;
  shareScenes?: ShareScene[];
  /** Called once the sheet has closed. */
  onClose?: () => void;
}

const ALL: ShareScene[] = ['SESSION', 'TIME_LINE'];

/** The sheet for sharing something through WeChat. */
export function ShareModal({ ref, hintText, shareScenes = ALL, onClose }: ShareModalProps) {
  const modal = useRef<OverlayHandle>(null);
  const [isOpen, setIsOpen] = useState(false);
  const send = useRef<(scene: WechatScene) => Promise<unknown>>(undefined);

  const openSheet = (next: typeof send.current) => {
    send.current = next;
    setIsOpen(true);
  };
  useImperativeHandle(ref, () => ({
    shareLink: share => openSheet(scene => wechat.shareLink(scene, share)),
    shareImage: share => openSheet(scene => wechat.shareImage(scene, share)),
    shareFile: share => openSheet(scene => wechat.shareFile(scene, share)),
    shareMiniProgram: share => openSheet(scene => wechat.shareMiniProgram(scene, share)),
  }));

  const close = () => void modal.current?.close();
  const choose = async (scene: WechatScene) => {
    close();
    if (!(await wechat.isInstalled())) return $toast('请先安装微信~!');
    await send.current?.(scene).catch(error => {
      $warn('[WeChat]', error);
      $toast('分享失败，请稍后再试');
    });
  };

  return (
    <VySimpleModal
      ref={modal}
      visible={isOpen}
      label="分享到"
      heightAuto
      style={styles.sheet}
      onClose={() => {
        setIsOpen(false);
        onClose?.();
      }}
    >
      <VyText style={styles.title}>分享到</VyText>
      <View style={styles.targets}>
        {shareScenes
          .map(name => TARGETS[name])
          .map(({ label, scene, icon, ground }) => (
            <VyTouch key={label} style={styles.target} onPress={() => choose(scene)}>
              <View style={[styles.ground, { backgroundColor: ground }]}>
                <VyImageView name={icon} style={styles.icon} />
              </View>
              <VyText style={styles.label} selectable={false}>
                {label}
              </VyText>
            </VyTouch>
          ))}
      </View>
      {!!hintText && <VyText style={styles.hint}>{hintText}</VyText>}
      <View style={styles.band} />
      <VyTouch style={styles.cancel} onPress={close}>
        <VyText selectable={false}>取消</VyText>
      </VyTouch>
      <VyHomeIndicatorPlaceholder />
    </VySimpleModal>
  );
}

const ICON = px2dp(48);

const styles = StyleSheet.create({
  sheet: { borderTopLeftRadius: px2dp(12), borderTopRightRadius: px2dp(12) },
  title: { height: px2dp(50), lineHeight: px2dp(50), textAlign: 'center', fontSize: FontSize.fs_16 },
  targets: { height: px2dp(108), paddingHorizontal: px2dp(24), paddingTop: px2dp(8), flexDirection: 'row' },
  target: { alignItems: 'center', gap: px2dp(8), marginRight: px2dp(32) },
  ground: {
    width: ICON,
    height: ICON,
    borderRadius: ICON / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  icon: { width: px2dp(26), height: px2dp(26), tintColor: 'white' },
  label: { fontSize: FontSize.fs_12, color: color.text_secondary },
  hint: {
    height: px2dp(32),
    paddingHorizontal: px2dp(24),
    fontSize: FontSize.fs_12,
    color: color.text_tertiary,
  },
  band: { height: px2dp(8), backgroundColor: color.bg_secondary },
  cancel: { height: px2dp(48), alignItems: 'center', justifyContent: 'center' },
});
