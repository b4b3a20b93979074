import { ScrollView, StyleSheet, View } from 'react-native';
import { type AGREEMENTS, openAgreement } from '@/modules/user/agreements';
import { leaveApp } from '@/platform/leaveApp';
import { px2dp } from '@/VyComponent/base/metrics';
import { Overlay } from '@/VyComponent/base/Overlay';
import { color } from '@/VyComponent/base/theme';
import { VyText } from '@/VyComponent/base/VyText';
import { VyTouch } from '@/VyComponent/base/VyTouch';

interface ConsentDialogProps {
  visible: boolean;
  onClose: () => void;
}

/** Asks the user to read the agreements. 同意 only closes the dialog: consent is given by the checkbox. */
export function ConsentDialog({ visible, onClose }: ConsentDialogProps) {
  const read = (which: keyof typeof AGREEMENTS) => () => {
    onClose();
    openAgreement(which);
  };

  /** iPhone apps can't close themselves, so the dialog closes in any case. */
  const refuse = () => {
    onClose();
    leaveApp();
  };

  return (
    <Overlay
      visible={visible}
      animatesOut
      label="注册协议和隐私政策"
      onRequestClose={onClose}
      style={styles.middle}
    >
      <View style={styles.dialog}>
        <VyText style={styles.title}>注册协议和隐私政策</VyText>
        <ScrollView style={styles.body}>
          <VyText style={styles.message}>
            请你务必审慎阅读、充分理解"服务协议"和"隐私政策"各条款，包括但不限于
            为了向你提供机械租赁订单信息、内容分享等服务，我们需要收集你的设备信息、
            操作日志等个人信息。你可以在"设置"中查看、变更、删除个人信息并管理你的授权。
            你可以阅读栎帆机租用户《
            <VyText accessibilityRole="link" style={styles.link} onPress={read('protocol')}>
              注册协议
            </VyText>
            》和《
            <VyText accessibilityRole="link" style={styles.link} onPress={read('privacy')}>
              隐私政策
            </VyText>
            》了解详细信息。如你同意，请点击"同意"开始接受我们的服务。
          </VyText>
        </ScrollView>
        <View style={styles.buttons}>
          <VyTouch style={[styles.button, styles.refuse]} onPress={refuse}>
            <VyText style={styles.refuseText}>拒绝</VyText>
          </VyTouch>
          <VyTouch style={[styles.button, styles.agree]} onPress={onClose}>
            <VyText style={styles.agreeText}>同意</VyText>
          </VyTouch>
        </View>
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  middle: { alignItems: 'center', justifyContent: 'center' },
  dialog: { width: px2dp(300), borderRadius: px2dp(8), backgroundColor: color.white, overflow: 'hidden' },
  title: { marginTop: px2dp(24), fontSize: px2dp(16), fontWeight: 'bold', textAlign: 'center' },
  body: { maxHeight: px2dp(320), margin: px2dp(20) },
  message: { fontSize: px2dp(14), lineHeight: px2dp(22), color: color.text_secondary },
  link: { fontSize: px2dp(14), color: color.link_color },
  buttons: { flexDirection: 'row' },
  button: { flex: 1, height: px2dp(48), alignItems: 'center', justifyContent: 'center' },
  refuse: { backgroundColor: color.bg_secondary },
  agree: { backgroundColor: color.primary },
  refuseText: { color: color.text_secondary, fontSize: px2dp(15) },
  agreeText: { color: color.white, fontSize: px2dp(15), fontWeight: '500' },
});
