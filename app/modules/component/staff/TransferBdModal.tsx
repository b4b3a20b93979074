import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { api } from '@/api/api';
import { OptionLine } from '@/form/choosers/OptionLine';
import { px2dp } from '@/VyComponent/base/metrics';
import type { OverlayHandle } from '@/VyComponent/base/Overlay';
import { color, FontSize } from '@/VyComponent/base/theme';
import { VyButton } from '@/VyComponent/base/VyButton';
import { VyHomeIndicatorPlaceholder } from '@/VyComponent/base/VyHomeIndicatorPlaceholder';
import { VyImageView } from '@/VyComponent/base/VyImageView';
import { VySimpleModal } from '@/VyComponent/base/VySimpleModal';
import { VyText } from '@/VyComponent/base/VyText';
import { VyTouch } from '@/VyComponent/base/VyTouch';
import { windows } from '@/VyComponent/base/windows';
import { CheckButton } from '../display/CheckButton';
import { RecordList } from '../screen/RecordList';

export interface StaffMember {
  id: string;
  realName: string;
  deptName?: string;
}

interface TransferOptions {
  /** Whose holders are offered. */
  roleCode?: string;
  /** The present BD, who is left out. */
  exclude?: string;
  /** Offers to hand over the customer's clues, opportunities and orders as well. */
  all?: boolean;
}

export interface Transfer {
  to: StaffMember;
  /** Everything else of the customer goes along. */
  all: boolean;
}

export const nameAndDept = ({ realName, deptName }: StaffMember) =>
  [realName, deptName].filter(Boolean).join(' - ');

/** Lets the user pick who takes a record over; nothing when the user changes their mind. */
export const pickTransfer = (options: TransferOptions): Promise<Transfer | undefined> =>
  windows.present(answer => <TransferBdModal {...options} onClose={answer} />);

function TransferBdModal({
  roleCode = 'SALES_BD',
  exclude,
  all = false,
  onClose,
}: TransferOptions & { onClose: (transfer?: Transfer) => void }) {
  const modal = useRef<OverlayHandle>(null);
  const [chosen, setChosen] = useState<StaffMember>();
  const [along, setAlong] = useState(true);
  const answer = useRef<Transfer>(undefined);

  const confirm = () => {
    if (!chosen) return;
    answer.current = { to: chosen, all: along };
    void modal.current?.close();
  };

  return (
    <VySimpleModal
      ref={modal}
      visible
      offsetY={px2dp(430)}
      style={styles.sheet}
      label="指定客户BD"
      onClose={() => onClose(answer.current)}
    >
      <VyText style={styles.title}>指定客户BD</VyText>
      {all && <VyText style={styles.note}>转派后客户的主维护BD变更为指定客户BD</VyText>}
      <View style={styles.list}>
        <RecordList<StaffMember>
          load={api.common.getUserByRole}
          query={{ roleCode, excludeUserId: exclude }}
          disableRefresh
          ItemSeparatorComponent={null}
          card={member => (
            <OptionLine
              label={nameAndDept(member)}
              active={member.id === chosen?.id}
              icon={member.id === chosen?.id && <VyImageView name="icon_other_check" style={styles.check} />}
              onPress={() => setChosen(member)}
            />
          )}
        />
      </View>
      <View style={styles.footer}>
        {all && (
          <VyTouch style={styles.along} onPress={() => setAlong(!along)}>
            <CheckButton checked={along} onPress={() => setAlong(!along)} />
            <VyText selectable={false} style={styles.alongText}>
              同步转交该客户的线索、商机与订单
            </VyText>
          </VyTouch>
        )}
        <VyButton
          title="确定"
          disabled={!chosen}
          onPress={confirm}
          style={{ width: px2dp(all ? 180 : 250) }}
        />
      </View>
      <VyHomeIndicatorPlaceholder />
    </VySimpleModal>
  );
}

const styles = StyleSheet.create({
  sheet: { borderTopLeftRadius: px2dp(12), borderTopRightRadius: px2dp(12), paddingTop: px2dp(16) },
  title: { fontSize: FontSize.fs_16, fontWeight: 'bold', textAlign: 'center' },
  note: {
    marginTop: px2dp(4),
    color: color.text_tertiary,
    fontSize: FontSize.fs_12,
    textAlign: 'center',
  },
  check: { width: px2dp(12), height: px2dp(12) },
  list: { flex: 1, marginVertical: px2dp(12) },
  footer: {
    paddingHorizontal: px2dp(12),
    paddingBottom: px2dp(8),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: px2dp(8),
  },
  along: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: px2dp(6) },
  alongText: { flex: 1, fontSize: FontSize.fs_12, lineHeight: px2dp(16) },
});
