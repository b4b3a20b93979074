import type { ReactNode } from 'react';
import {
  ActivityIndicator,
  ScrollView,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { CloseIcon } from './CloseIcon';
import { px2dp } from './metrics';
import { VyButton } from './VyButton';
import { VyText } from './VyText';
import { VyTouch } from './VyTouch';

/** The styles in which the kinds of dialogs differ. */
interface DialogLook {
  panel: ViewStyle;
  title?: TextStyle;
  body?: ViewStyle;
  text?: TextStyle;
  buttons: ViewStyle;
  button: ViewStyle;
  buttonText?: TextStyle;
}

interface DialogButton {
  title: string;
  onPress?: () => unknown;
  /** The primary button, which is filled; the others are outlined. */
  main?: boolean;
  /** Shows a spinner before the title and ignores presses. */
  busy?: boolean;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

interface DialogPanelProps {
  look: DialogLook;
  title?: ReactNode;
  /** Drawn above the text. */
  children?: ReactNode;
  text?: ReactNode;
  textStyle?: StyleProp<TextStyle>;
  tips?: string;
  buttons?: (DialogButton | false)[];
  /** Drawn instead of the buttons. */
  footer?: ReactNode;
  /** Without it there is no close icon. */
  onClose?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** The white panel of most dialogs. Long texts scroll, so the buttons stay in view. */
export function DialogPanel(props: DialogPanelProps) {
  const { look, title, children, text, textStyle, tips, buttons = [], footer, onClose, style } = props;
  return (
    <View style={[styles.panel, look.panel, style]}>
      {!!title && <VyText style={[styles.title, look.title]}>{title}</VyText>}
      {!!(children || text) && (
        <ScrollView
          style={[styles.body, look.body]}
          alwaysBounceVertical={false}
          keyboardShouldPersistTaps="handled"
        >
          {children}
          {!!text && <VyText style={[styles.text, look.text, textStyle]}>{text}</VyText>}
        </ScrollView>
      )}
      {!!tips && (
        <View style={styles.tips}>
          <VyText style={styles.tipsText}>{tips}</VyText>
        </View>
      )}
      {(!!footer || buttons.some(Boolean)) && (
        <View style={[styles.buttons, look.buttons]}>
          {footer ? (
            <View style={styles.footer}>{footer}</View>
          ) : (
            buttons.map(button => button && <PanelButton key={button.title} look={look} {...button} />)
          )}
        </View>
      )}
      {onClose && (
        <VyTouch style={styles.close} onPress={onClose} accessibilityLabel="关闭">
          <CloseIcon size={px2dp(13)} color="#999999" />
        </VyTouch>
      )}
    </View>
  );
}

function PanelButton({
  look,
  title,
  onPress,
  main,
  busy,
  disabled,
  style,
  textStyle,
}: DialogButton & { look: DialogLook }) {
  const inactive = busy || disabled;
  const color = main ? '#ffffff' : '#D92500';
  return (
    <VyButton
      theme={main ? 'primary' : 'secondary'}
      size="small"
      style={[styles.button, look.button, style, inactive && styles.inactive]}
      touchableProps={PRESSED}
      disabled={inactive}
      disabledBackgroundColor={main ? '#D92500' : '#ffffff'}
      onPress={onPress}
    >
      {busy && <ActivityIndicator size="small" color={color} style={styles.spinner} />}
      <VyText selectable={false} style={[styles.buttonText, { color }, look.buttonText, textStyle]}>
        {title}
      </VyText>
    </VyButton>
  );
}

const PRESSED = { activeOpacity: 0.6 };

const styles = StyleSheet.create({
  panel: {
    maxWidth: '92%',
    maxHeight: '90%',
    alignItems: 'center',
    borderRadius: px2dp(8),
    backgroundColor: '#ffffff',
  },
  title: { color: '#333333', fontSize: px2dp(16), fontWeight: 'bold', textAlign: 'center' },
  body: { width: '100%', flexGrow: 0, flexShrink: 1 },
  text: { color: '#666666', textAlign: 'center' },
  tips: {
    width: px2dp(251),
    maxWidth: '100%',
    minHeight: px2dp(32),
    marginTop: px2dp(12),
    paddingHorizontal: px2dp(12),
    paddingVertical: px2dp(6),
    justifyContent: 'center',
    borderRadius: px2dp(2),
    backgroundColor: '#F8F9FA',
  },
  tipsText: { color: '#666666', fontSize: px2dp(12) },
  buttons: { width: '100%', flexDirection: 'row' },
  footer: { flex: 1 },
  button: { borderWidth: 1, borderColor: '#D92500' },
  buttonText: { fontSize: px2dp(13) },
  inactive: { opacity: 0.6 },
  spinner: { marginRight: px2dp(8) },
  close: {
    position: 'absolute',
    top: px2dp(12),
    right: px2dp(12),
    width: px2dp(18),
    height: px2dp(18),
    alignItems: 'center',
    justifyContent: 'center',
  },
});
