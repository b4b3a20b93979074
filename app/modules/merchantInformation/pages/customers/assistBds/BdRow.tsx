import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { nameAndDept, type StaffMember } from '@/modules/component/staff/pickNewBd';
import { px2dp } from '@/VyComponent/base/metrics';
import { VyText } from '@/VyComponent/base/VyText';

/** A BD's name and department on a card, after a checkbox or a delete button. */
export const BdRow = ({ bd, children }: { bd: StaffMember; children: ReactNode }) => (
  <View style={styles.card}>
    {children}
    <VyText selectable={false} style={styles.name}>
      {nameAndDept(bd)}
    </VyText>
  </View>
);

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: px2dp(12),
    minHeight: px2dp(52),
    marginHorizontal: px2dp(8),
    paddingHorizontal: px2dp(15),
    paddingVertical: px2dp(8),
    borderRadius: px2dp(8),
    backgroundColor: 'white',
  },
  name: { flex: 1 },
});
