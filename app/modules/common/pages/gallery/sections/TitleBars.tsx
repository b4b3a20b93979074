/*
 * Shows the title bar in its variants: plain, with options, without the left button, with
 * gradients, transparent, and as a mere safe area. The handlers only show toasts, so trying a bar
 * doesn't leave the gallery.
 */
import { StyleSheet, View } from 'react-native';
import { STATUS_BAR_STYLE, VyTitleBar } from '@/VyComponent/base/VyTitleBar';
import { color } from '@/VyComponent/base/theme';
import { Sample } from '../Sample';

/**
 * Besides two ordinary entries, this covers one that has a `code` but no handler, and `false`,
 * which is what a condition written inline leaves behind. `as const` makes the tuple readonly, so
 * the samples spread it into a new array.
 */
const options = [
  { name: '编辑', icon: 'new_option_icon_edit', onPress: () => $toast('编辑') },
  { name: '分享', icon: 'new_option_icon_share', onPress: () => $toast('分享') },
  { name: '没有权限的操作', code: 'NOBODY' },
  false,
] as const;

/**
 * Passed as `leftOnPress` to take the place of going back.
 */
const stay = () => $toast('返回');

export const TitleBars = () => (
  <>
    <Sample name="title" wide style={styles.frame}>
      <VyTitleBar title="客户详情" leftOnPress={stay} />
    </Sample>
    <Sample name="options" wide style={styles.frame}>
      <VyTitleBar title="客户详情" leftOnPress={stay} options={[...options]} />
    </Sample>
    <Sample name="rightOnPress, disableLeft" wide style={styles.frame}>
      <VyTitleBar title="客户" disableLeft rightOnPress={() => $toast('搜索')} />
    </Sample>
    <Sample name="isGradients, options + rightOnPress" wide style={styles.frame}>
      <VyTitleBar
        title="一个长得放不下的标题会在末尾被截断而不是盖住图标"
        isGradients
        leftOnPress={stay}
        options={[...options]}
        rightOnPress={() => $toast('搜索')}
      />
    </Sample>
    <Sample name="TRANSPARENT" wide style={[styles.frame, styles.ground]}>
      <VyTitleBar title="工作台" type={STATUS_BAR_STYLE.transparent} leftOnPress={stay} />
    </Sample>
    <Sample name="ONLY_SAFE_VIEW">
      <View style={styles.frame}>
        <VyTitleBar type={STATUS_BAR_STYLE.only_safe_view} isGradients />
      </View>
    </Sample>
  </>
);

/**
 * The lines above and below mark where a bar begins and ends. `ground` puts a colour behind the
 * transparent bar, which would otherwise be hard to make out.
 */
const styles = StyleSheet.create({
  frame: { borderTopWidth: 1, borderBottomWidth: 1, borderColor: color.line_secondary },
  ground: { backgroundColor: color.label_blue_s },
});
