import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { isIntermediateMode } from '@/modules/component/opportunity/cooperationMode';
import { CornerRibbon } from '@/kit/display/CornerRibbon';
import { LabelValueText } from '@/kit/display/LabelValueText';
import { InfoCard } from '@/kit/InfoCard/InfoCard';
import { px2dp } from '@/VyComponent/base/metrics';
import { VyButton } from '@/VyComponent/base/VyButton';
import type { Bill } from '../Bill';
import { BillParties, partiesOf } from '../BillParties';
import type { BillSide } from '../billSides';
import { billTag, isConfirmed } from '../billState';
import { RedAmount } from '../RedAmount';
import { amountDue, mayPay, payBill } from '../payment/payBill';
import { billCardAmount, billCardRows } from './billCardRows';

interface BillCardProps {
  bill: Bill;
  side: BillSide;
}

export const BillCard = observer(function BillCard({ bill, side }: BillCardProps) {
  return (
    <View>
      <CornerRibbon
        imgName={isIntermediateMode(bill.cooperationMode) ? 'rectangle_yellow' : 'rectangle_blue'}
      />
      <InfoCard
        horizontalLayout
        onPress={() => $navigate('BillingDetail', { id: bill.id, type: side })}
        customTopContent={() => <BillParties {...partiesOf(bill, side)} status={billTag(bill, side)} />}
        content={billCardRows(bill, side)}
        renderItem={({ name, value }) => (
          <LabelValueText title={name} colon="：" content={value} numberOfLines={1} />
        )}
        customContent={() =>
          isConfirmed(bill.status) && (
            <View style={styles.foot}>
              <RedAmount {...billCardAmount(bill, side)} />
              {mayPay(bill, side) && (
                <VyButton
                  title="账单支付"
                  size="card_option"
                  disabled={!(Number(amountDue(bill)) > 0)}
                  onPress={() => payBill(bill)}
                />
              )}
            </View>
          )
        }
      />
    </View>
  );
});

const styles = StyleSheet.create({
  foot: {
    minHeight: px2dp(32),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: px2dp(12),
  },
});
