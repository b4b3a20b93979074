import { useImperativeHandle, useRef } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { px2dp } from './metrics';
import type { OverlayHandle } from './Overlay';
import { color } from './theme';
import { VyButton } from './VyButton';
import { VyHomeIndicatorPlaceholder } from './VyHomeIndicatorPlaceholder';
import { VySimpleModal, type VySimpleModalProps } from './VySimpleModal';
import { VyText } from './VyText';
import { VyTouch } from './VyTouch';

interface VySlideModalProps extends VySimpleModalProps {
  /** BOTTOM_BUTTON has two buttons below the content instead of a confirm button above it. */
  type?: 'BASE' | 'BOTTOM_BUTTON';
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  /** Style of the header row. */
  titleViewStyle?: StyleProp<ViewStyle>;
  /** An empty text hides the button. */
  cancelText?: string;
  cancelTextStyle?: StyleProp<TextStyle>;
  confirmText?: string;
  confirmTextStyle?: StyleProp<TextStyle>;
  /** The modal stays open until the parent closes it. */
  onConfirm?: () => void;
  leftButtonText?: string;
  leftOnPress?: () => void;
  rightButtonText?: string;
  rightOnPress?: () => void;
}

/** A sheet with the usual header of a selection: cancel, title, confirm. */
export function VySlideModal({
  ref,
  type = 'BASE',
  title = '请选择',
  titleStyle,
  titleViewStyle,
  cancelText = '取消',
  cancelTextStyle,
  confirmText = '完成',
  confirmTextStyle,
  onConfirm,
  leftButtonText = '取消',
  leftOnPress,
  rightButtonText = '确定',
  rightOnPress,
  children,
  ...sheet
}: VySlideModalProps) {
  const modal = useRef<OverlayHandle>(null);
  const close = () => modal.current?.close() ?? Promise.resolve();
  useImperativeHandle(ref, () => ({ close }));

  return (
    <VySimpleModal {...sheet} ref={modal} label={title}>
      <View style={[styles.header, titleViewStyle]}>
        <HeaderButton text={cancelText} style={cancelTextStyle} onPress={close} />
        <VyText style={[styles.title, titleStyle]} numberOfLines={1} accessibilityRole="header">
          {title}
        </VyText>
        {type === 'BASE' ? (
          <HeaderButton
            text={confirmText}
            style={[styles.confirm, confirmTextStyle]}
            onPress={() => onConfirm?.()}
          />
        ) : (
          <View style={styles.slot} />
        )}
      </View>
      {children}
      {type === 'BOTTOM_BUTTON' && (
        <>
          <View style={styles.buttons}>
            <VyButton size="small" theme="secondary" title={leftButtonText} onPress={leftOnPress ?? close} />
            <VyButton size="small" title={rightButtonText} onPress={rightOnPress} />
          </View>
          <VyHomeIndicatorPlaceholder />
        </>
      )}
    </VySimpleModal>
  );
}

interface HeaderButtonProps {
  text: string;
  style: StyleProp<TextStyle>;
  onPress: () => void;
}

function HeaderButton({ text, style, onPress }: HeaderButtonProps) {
  if (text === '') return <View style={styles.slot} />;
  return (
    <VyTouch style={styles.slot} onPress={onPress}>
      <VyText style={style} numberOfLines={1} selectable={false}>
        {text}
      </VyText>
    </VyTouch>
  );
}

const styles = StyleSheet.create({
  header: {
    height: px2dp(35),
    paddingHorizontal: px2dp(10),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  slot: { minWidth: px2dp(30), height: px2dp(30), marginTop: px2dp(5), justifyContent: 'center' },
  title: { flex: 1, marginTop: px2dp(5), fontWeight: '500', textAlign: 'center' },
  confirm: { fontWeight: '900', color: color.red },
  buttons: {
    height: px2dp(50),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-evenly',
  },
});
