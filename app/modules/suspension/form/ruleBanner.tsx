import { StyleSheet } from 'react-native';
import type { SuspensionType } from '@/config/enums/suspensionEnums';
import { TipBar } from '@/kit/display/TipBar';
import { px2dp } from '@/VyComponent/base/metrics';
import { color, FontSize } from '@/VyComponent/base/theme';
import { VyHomeIndicatorPlaceholder } from '@/VyComponent/base/VyHomeIndicatorPlaceholder';
import { VySimpleModal } from '@/VyComponent/base/VySimpleModal';
import { VyText } from '@/VyComponent/base/VyText';
import { windows } from '@/VyComponent/base/windows';

const styles = StyleSheet.create({
  text: { color: color.text_tip_blue, fontSize: FontSize.fs_13, lineHeight: px2dp(20) },
  link: { color: color.red, fontSize: FontSize.fs_13, textDecorationLine: 'underline' },
  sheet: {
    padding: px2dp(16),
    gap: px2dp(12),
    borderTopLeftRadius: px2dp(12),
    borderTopRightRadius: px2dp(12),
  },
  title: { fontSize: FontSize.fs_16, fontWeight: 'bold' },
  rules: { color: color.text_secondary, lineHeight: px2dp(22) },
});

const FESTIVAL_RULES = `春节报停申请标准如下：
1、报停的起始、结束时间需在除夕日的前后30天内。
2、报停时长最长不超过30天。
3、仅除夕日之前（含除夕日当天）进场的月租设备可申请春节报停；除夕日之后进场、或短租设备不可申请。
4、不可后补春节报停。`;

const RULES_TITLE = '春节报停规则说明';

const explainFestival = () =>
  windows.present<void>(close => (
    <VySimpleModal visible heightAuto label={RULES_TITLE} style={styles.sheet} onClose={close}>
      <VyText accessibilityRole="header" style={styles.title}>
        {RULES_TITLE}
      </VyText>
      <VyText style={styles.rules}>{FESTIVAL_RULES}</VyText>
      <VyHomeIndicatorPlaceholder />
    </VySimpleModal>
  ));

const RULES = {
  SELF_REASON:
    '因客户自身原因停工，或客户需要在已有不可抗力报停基础上延长报停时间的，可申请客户原因报停；报停时长应不少于4小时。',
  FORCE:
    '受疫情、政府公共活动、或自然灾害（如极端天气、地震）等事件影响无法施工的，可申请不可抗力报停；报停时长应不少于4小时。',
  SPRING_FESTIVAL: (
    <>
      春节期间，月租设备因假期需停工的，可申请春节报停，报停时长不得超过30天。详见
      <VyText accessibilityRole="link" style={styles.link} onPress={() => void explainFestival()}>
        {RULES_TITLE}
      </VyText>
      。
    </>
  ),
  REPAIR: undefined,
};

/** The rules for suspensions of this type, shown above the form. */
export const ruleBanner = (type: SuspensionType) =>
  RULES[type] && <TipBar iconName="icon_info" text={<VyText style={styles.text}>{RULES[type]}</VyText>} />;
