import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { ConfirmModal } from '@/VyComponent/base/ConfirmModal';
import { px2dp } from '@/VyComponent/base/metrics';
import { color, FontSize } from '@/VyComponent/base/theme';
import { VyImageView } from '@/VyComponent/base/VyImageView';
import { VyText } from '@/VyComponent/base/VyText';
import { windows } from '@/VyComponent/base/windows';
import { WarningBar } from '@/kit/display/WarningBar';
import { type SignCheckResult, type SignMethod, signOptions } from './signMethods';

interface SignMethodOptions {
  title?: string;
  /** "customer"; anything else is the merchants' side. */
  orderType: string;
  data?: SignCheckResult;
}

/** Asks how an order is to be signed. Resolves to undefined if the user closes the dialog. */
export const pickSignMethod = (options: SignMethodOptions): Promise<SignMethod | undefined> =>
  windows.present(answer => <SignMethodModal {...options} onClose={answer} />);

function SignMethodModal({
  orderType,
  title = `${orderType === 'customer' ? '客户' : '商户'}订单签约`,
  data = {},
  onClose,
}: SignMethodOptions & { onClose: (method?: SignMethod) => void }) {
  const [answer, setAnswer] = useState<{ method?: SignMethod }>();
  return (
    <ConfirmModal
      visible={!answer}
      title={title}
      cancelText=""
      confirmText=""
      onCancel={() => setAnswer({})}
      onDismiss={() => onClose(answer?.method)}
    >
      {!data.onlineSignCheck && !!data.onlineSignCheckMsg && (
        <WarningBar mild style={styles.reason}>
          {data.onlineSignCheckMsg}
        </WarningBar>
      )}
      {signOptions(orderType, data).map(option => (
        <TouchableOpacity
          key={option.method}
          accessibilityRole="button"
          activeOpacity={0.6}
          disabled={!option.isAllowed}
          style={styles.option}
          onPress={() => setAnswer({ method: option.method })}
        >
          <VyImageView name={option.picture} style={styles.picture} />
          <View style={styles.texts}>
            <VyText selectable={false} style={[styles.title, !option.isAllowed && styles.closed]}>
              {option.title}
            </VyText>
            <VyText selectable={false} style={[styles.subtitle, !option.isAllowed && styles.closed]}>
              {option.subtitle}
            </VyText>
          </View>
        </TouchableOpacity>
      ))}
    </ConfirmModal>
  );
}

const styles = StyleSheet.create({
  reason: { marginBottom: px2dp(4) },
  option: {
    minHeight: px2dp(88),
    marginTop: px2dp(8),
    padding: px2dp(12),
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: 1,
    borderColor: color.line_secondary,
    borderRadius: px2dp(8),
  },
  picture: { width: px2dp(44), height: px2dp(44), marginRight: px2dp(12) },
  texts: { flex: 1, gap: px2dp(4) },
  title: { fontWeight: 'bold' },
  subtitle: { color: color.text_tertiary, fontSize: FontSize.fs_12 },
  closed: { color: color.text_quaternary },
});
