import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FormTextInput } from '@/form/texts/FormTextInput';
import { ConfirmModal } from '@/VyComponent/base/ConfirmModal';
import { px2dp } from '@/VyComponent/base/metrics';
import { windows } from '@/VyComponent/base/windows';

interface ReasonQuestion {
  title: string;
  placeholder?: string;
  /** The text of the confirm button. */
  confirm?: string;
  /** The maximum number of characters. */
  maxLength?: number;
  /** Returns what is wrong with a reason, if anything. */
  validate?: (reason: string) => string | false;
}

/** Asks for a reason in a dialog. Resolves to undefined if the user cancels. The caller sends the reason. */
export const askReason = (question: ReasonQuestion): Promise<string | undefined> =>
  windows.present(answer => <ReasonInputModal {...question} onAnswer={answer} />);

function ReasonInputModal({
  title,
  placeholder = `请输入${title}`,
  confirm,
  maxLength = 200,
  validate = reason => !reason && `请输入${title}`,
  onAnswer,
}: ReasonQuestion & { onAnswer: (reason?: string) => void }) {
  const [reason, setReason] = useState('');
  const [answer, setAnswer] = useState<{ reason?: string }>();
  const submit = () => {
    const text = validate(reason);
    if (text) $toastTop(text);
    else setAnswer({ reason });
  };
  return (
    <ConfirmModal
      visible={!answer}
      title={title}
      confirmText={confirm}
      onCancel={() => setAnswer({})}
      onConfirm={submit}
      onDismiss={() => onAnswer(answer?.reason)}
    >
      <View style={styles.box}>
        <FormTextInput
          valueType="textArea"
          multiline
          numberOfLines={2}
          showCount
          maxLength={maxLength}
          placeholder={placeholder}
          value={reason}
          onChange={setReason}
        />
      </View>
    </ConfirmModal>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    padding: px2dp(8),
    borderWidth: 1,
    borderColor: '#E5E5E5',
    borderRadius: px2dp(4),
  },
});
