import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { SectionTitle } from '@/kit/display/SectionTitle';
import { TagRow } from '@/kit/display/TagRow';
import { px2dp } from '@/VyComponent/base/metrics';
import { color, FontSize } from '@/VyComponent/base/theme';
import { VyText } from '@/VyComponent/base/VyText';

/** Machines of one model, and what is planned for them. */
export interface MachineLine {
  name: string;
  /** 2台x30天 */
  amount: string;
  tags?: string[] | null;
  /** How many machines have reached which step. */
  counts?: [name: string, count?: number][];
  remarks?: string | false;
}

interface MachineLinesProps {
  title: string;
  lines: readonly MachineLine[];
  /** The text of the link to the machines. */
  link?: string;
  onPress?: () => void;
}

/** The machines of an application or a notice, model by model. */
export const MachineLines = ({ title, lines, link, onPress }: MachineLinesProps) => (
  <>
    <SectionTitle title={title} tips={link} tipsTextStyle={styles.link} onPress={onPress} />
    {lines.length > 0 && (
      <View style={styles.card}>
        {lines.map(({ name, amount, tags, counts, remarks }, index) => (
          <View key={index} style={[styles.line, index > 0 && styles.next]}>
            <View style={styles.row}>
              <VyText numberOfLines={2} style={styles.name}>
                {name || '-'}
              </VyText>
              <VyText style={styles.amount}>{amount}</VyText>
            </View>
            <TagRow hollow color="brown" tags={tags ?? []} style={styles.tags} />
            {counts && (
              <VyText style={styles.text}>
                {counts.map(([what, count]) => (
                  <Fragment key={what}>
                    {`${what}：`}
                    <VyText style={styles.count}>{`${count ?? 0}\u3000`}</VyText>
                  </Fragment>
                ))}
              </VyText>
            )}
            {!!remarks && <VyText style={styles.text}>{remarks}</VyText>}
          </View>
        ))}
      </View>
    )}
  </>
);

const styles = StyleSheet.create({
  link: { color: color.red },
  card: {
    marginHorizontal: px2dp(8),
    paddingHorizontal: px2dp(12),
    borderRadius: px2dp(8),
    backgroundColor: color.white,
  },
  line: { paddingVertical: px2dp(12), gap: px2dp(8) },
  next: { borderTopWidth: 1, borderTopColor: color.line_tertiary },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: px2dp(12) },
  name: { flex: 1, fontWeight: '600' },
  amount: { color: color.text_secondary },
  tags: { marginTop: 0 },
  text: { color: color.text_tertiary, fontSize: FontSize.fs_13, lineHeight: px2dp(20) },
  count: { fontSize: FontSize.fs_13 },
});
