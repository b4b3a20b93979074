import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ColorTag } from '@/kit/display/ColorTag';
import type { TagRecord } from '@/kit/display/TagRow';
import { px2dp } from '@/VyComponent/base/metrics';
import { color, FontSize } from '@/VyComponent/base/theme';
import { VyText } from '@/VyComponent/base/VyText';
import type { Bill } from './Bill';
import { type BillSide, billSides } from './billSides';

export interface BillPartiesProps {
  /** The role of each party in the bill, and its name. */
  parties: readonly (readonly [role: string, name?: string])[];
  status?: TagRecord;
  billCode?: string;
  /** Says where the bill comes from, if its order was transferred to an enterprise. */
  origin?: string | false;
  /** Pressing a long name shows all of it. */
  unfolds?: boolean;
}

/** Shows the parties of a bill, its state and its code. */
export function BillParties({ parties, status, billCode, origin, unfolds = false }: BillPartiesProps) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View style={styles.head}>
      <View style={styles.row}>
        <View style={styles.parties}>
          {parties.map(([role, name]) => (
            <View key={role} style={styles.row}>
              <ColorTag hollow color="tag_red" title={role} style={styles.role} />
              <VyText
                selectable={false}
                numberOfLines={isOpen ? 2 : 1}
                style={styles.name}
                onPress={unfolds ? () => setIsOpen(!isOpen) : undefined}
              >
                {name || '-'}
              </VyText>
            </View>
          ))}
        </View>
        <ColorTag title={status?.name} color={status?.color ?? undefined} style={styles.status} />
      </View>
      <VyText selectable={false} numberOfLines={1} style={styles.code}>
        {billCode}
      </VyText>
      {!!origin && (
        <View style={styles.origin}>
          <ColorTag title={origin} color="brown" />
        </View>
      )}
    </View>
  );
}

/** The properties of `BillParties` for a bill for rent. */
export function partiesOf(bill: Bill, side: BillSide) {
  const { lessee, lessor } = billSides[side];
  return {
    parties: [
      ['承租', lessee(bill).name],
      ['出租', lessor(bill).name],
    ] as const,
    billCode: bill.billCode,
    origin: bill.sourceType === 'TRANSFER_ENTERPRISE' && bill.sourceTypeDesc,
  };
}

const styles = StyleSheet.create({
  head: { gap: px2dp(4), paddingHorizontal: px2dp(12) },
  row: { flexDirection: 'row', alignItems: 'flex-start' },
  parties: { flex: 1, gap: px2dp(6) },
  role: { marginTop: px2dp(2), marginBottom: 0 },
  name: { flex: 1, fontSize: FontSize.fs_15, lineHeight: px2dp(22), fontWeight: 'bold' },
  status: { marginLeft: px2dp(8), marginRight: 0 },
  code: { color: color.text_tertiary, fontSize: FontSize.fs_12 },
  origin: { flexDirection: 'row' },
});
