import { ScrollView, StyleSheet } from 'react-native';
import { BillBottomHint } from './BillBottomHint';
import { Card, CardSection } from './Card';
import { Node } from './Node';
import { Table } from './Table';

/** The costs of an order besides its rent, by their field names on the server. */
const COSTS = {
  enterHandlingCost: '进场物流装卸费',
  exitHandlingCost: '退场物流装卸费',
  depositCost: '履约保证金',
  exitCleanCost: '离场清洁费',
  quickWearPartCost: '易损件更换费',
  fuelCost: '燃料',
  aintenanceCost: '维修保养',
  insuranceCost: '设备保险',
  claimAmount: '索赔金额',
  extraCost: '额外金额',
  totalCost: '其他费用合计',
};

type OrderCosts = { [Cost in keyof typeof COSTS]?: number | string } & {
  projectName?: string;
  orderCode?: string;
};

interface BillOtherCostProps {
  otherCostVOS?: OrderCosts[];
}

const columns = [
  { title: '其他费用项', render: 'name' },
  {
    title: '本期租金小计',
    render: ({ value }: { value?: number | string }) => <Node style={styles.amount}>{value}</Node>,
    align: 'right',
    width: 120,
  },
] as const;

/** The costs of a bill besides the rent, order by order. It takes the fields of the bill as properties. */
export const BillOtherCost = ({ otherCostVOS = [] }: BillOtherCostProps) => (
  <ScrollView contentContainerStyle={styles.content}>
    {otherCostVOS.map((costs, index) => (
      <Card key={index} style={styles.card}>
        <CardSection>
          <Node style={styles.project}>{costs.projectName || '-'}</Node>
          <Node style={styles.order}>{`订单编号：${costs.orderCode ?? ''}`}</Node>
          <Table
            columns={columns}
            data={Object.entries(COSTS).map(([cost, name]) => ({
              name,
              value: costs[cost as keyof typeof COSTS],
            }))}
          />
        </CardSection>
      </Card>
    ))}
    <BillBottomHint />
  </ScrollView>
);

const styles = StyleSheet.create({
  content: { paddingHorizontal: 8 },
  card: { marginVertical: 8 },
  project: { marginBottom: 4, color: '#333333', fontSize: 16, lineHeight: 24, fontWeight: '500' },
  order: { marginBottom: 12, color: '#666666', fontSize: 14, lineHeight: 22 },
  amount: { color: '#333333', fontSize: 16, lineHeight: 24, fontWeight: '700', textAlign: 'right' },
});
