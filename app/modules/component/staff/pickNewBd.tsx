import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { api } from '@/api/api';
import { px2dp } from '@/VyComponent/base/metrics';
import { color, FontSize } from '@/VyComponent/base/theme';
import { VyButton } from '@/VyComponent/base/VyButton';
import { VyText } from '@/VyComponent/base/VyText';
import { VyTouch } from '@/VyComponent/base/VyTouch';
import { CheckButton } from '@/kit/display/CheckButton';
import { ConfirmChoice, type PickedFooter, pickOne } from '@/kit/choosing/pickOne';

declare module '@/api/Calls' {
  interface Calls {
    'common.getUserByRole': (query: { roleCode: string; excludeUserId?: string }) => StaffMember[];
  }
}

export interface StaffMember {
  id: string;
  realName: string;
  deptName?: string;
}

interface ReassignmentOptions {
  /** The role of the people who are offered. */
  roleCode?: string;
  /** The present BD, who is left out. */
  exclude?: string;
  /** Offers to reassign the customer's clues, opportunities and orders as well. */
  all?: boolean;
}

export interface Reassignment {
  to: StaffMember;
  /** Whether the customer's clues, opportunities and orders are reassigned as well. */
  all: boolean;
}

export const nameAndDept = ({ realName, deptName }: StaffMember) =>
  [realName, deptName].filter(Boolean).join(' - ');

/** Lets the user pick the BD who takes over a record. Resolves to undefined if they cancel. */
export const pickNewBd = ({ roleCode = 'SALES_BD', exclude, all = false }: ReassignmentOptions) =>
  pickOne<StaffMember, Reassignment>({
    title: '指定客户BD',
    note: all && <VyText style={styles.note}>转派后客户的主维护BD变更为指定客户BD</VyText>,
    load: api.common.getUserByRole,
    query: { roleCode, excludeUserId: exclude },
    nameOf: nameAndDept,
    Footer: all ? WithTheRest : Alone,
  });

const Alone: PickedFooter<StaffMember, Reassignment> = ({ chosen, answer }) => (
  <ConfirmChoice chosen={chosen} answer={to => answer({ to, all: false })} />
);

function WithTheRest({ chosen, answer }: Parameters<PickedFooter<StaffMember, Reassignment>>[0]) {
  const [all, setAll] = useState(true);
  return (
    <View style={styles.footer}>
      <VyTouch style={styles.checkboxRow} onPress={() => setAll(!all)}>
        <CheckButton checked={all} onPress={() => setAll(!all)} />
        <VyText selectable={false} style={styles.checkboxText}>
          同步转交该客户的线索、商机与订单
        </VyText>
      </VyTouch>
      <VyButton
        title="确定"
        disabled={!chosen}
        onPress={() => chosen && answer({ to: chosen, all })}
        style={styles.button}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  note: {
    marginTop: px2dp(4),
    color: color.text_tertiary,
    fontSize: FontSize.fs_12,
    textAlign: 'center',
  },
  footer: {
    paddingHorizontal: px2dp(12),
    paddingBottom: px2dp(8),
    flexDirection: 'row',
    alignItems: 'center',
    gap: px2dp(8),
  },
  checkboxRow: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: px2dp(6) },
  checkboxText: { flex: 1, fontSize: FontSize.fs_12, lineHeight: px2dp(16) },
  button: { width: px2dp(180) },
});
