import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DialogPanel } from './DialogPanel';
import { px2dp } from './metrics';
import { Overlay } from './Overlay';
import { color, FontSize } from './theme';
import { VyText } from './VyText';
import { VyTouch } from './VyTouch';
import { windows } from './windows';

interface AlertProps {
  title: string;
  text?: string;
  buttons: string[];
  onAnswer: (button: string) => void;
}

/**
 * The app's `$alert`. Resolves after the alert closes: with the label of the pressed button, or with an empty text if
 * the user pressed back. The phone's native alert isn't used, because the app couldn't close it when the session ends.
 */
export const showAlert = (title: string, text?: string, buttons = ['确定']): Promise<string> =>
  windows.present(answer => <Alert title={title} text={text} buttons={buttons} onAnswer={answer} />);

function Alert({ title, text, buttons, onAnswer }: AlertProps) {
  const [pressed, setPressed] = useState<string>();
  return (
    <Overlay
      visible={pressed === undefined}
      animatesOut
      label={title || text}
      onRequestClose={() => setPressed('')}
      onDismiss={() => onAnswer(pressed ?? '')}
    >
      <DialogPanel
        look={look}
        title={title}
        text={text}
        footer={
          <View style={styles.buttons}>
            {buttons.map(label => (
              <VyTouch
                key={label}
                style={[styles.button, buttons.length > 2 && styles.wide]}
                onPress={() => setPressed(label)}
              >
                <VyText style={styles.label} selectable={false}>
                  {label}
                </VyText>
              </VyTouch>
            ))}
          </View>
        }
      />
    </Overlay>
  );
}

const look = StyleSheet.create({
  panel: { width: px2dp(280), paddingTop: px2dp(20), borderRadius: px2dp(12), overflow: 'hidden' },
  title: { paddingHorizontal: px2dp(20) },
  body: { marginTop: px2dp(8), paddingHorizontal: px2dp(20) },
  text: { lineHeight: px2dp(20) },
  buttons: { marginTop: px2dp(20) },
  button: {},
});

const styles = StyleSheet.create({
  // A button that is wider than half the alert gets a row of its own.
  buttons: { flexDirection: 'row', flexWrap: 'wrap' },
  wide: { minWidth: '100%' },
  button: {
    flexGrow: 1,
    minWidth: '50%',
    height: px2dp(48),
    paddingHorizontal: px2dp(12),
    alignItems: 'center',
    justifyContent: 'center',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: color.line_secondary,
  },
  label: { fontSize: FontSize.fs_16, color: color.link_color },
});
