/*
 * Shows the basic pieces of the component library, from badges and banners to a table and a
 * dialog. Most samples are static; the number input, the toggle and the radio are controlled
 * through state, and the dialog is opened and closed through a ref. The components with state
 * report an object, from which the handlers take the value.
 */
import { useRef, useState } from 'react';
import {
  Badge,
  Banner,
  BillOtherCost,
  Button,
  Card,
  CardSection,
  Dialog,
  type DialogHandle,
  Footer,
  Input,
  Node,
  NumberInput,
  Radio,
  Table,
  Toggle,
} from '@/app-components';
import { Sample } from '../Sample';

/**
 * The amounts are already formatted strings, so the table shows them as they are. One column names
 * its property, 'name', and the other uses a function that picks the amount from the row.
 */
const costs = [
  { name: '运输费', amount: '1,200.00' },
  { name: '保养费', amount: '300.00' },
];

export function LibraryPieces() {
  // Both buttons in the footer just hide the dialog, so neither answer has a further effect. The
  // optional call makes a press do nothing while no dialog is mounted.
  const menu = useRef<DialogHandle>(null);
  // The toggle and the enabled radio share this state, so switching one switches the other as
  // well. The type unknown takes whatever value they report.
  const [on, setOn] = useState<unknown>(true);
  // Starts inside the range of 1 to 5 given to the input. The range is passed on as props only;
  // setCount itself does not check it.
  const [count, setCount] = useState(3);
  return (
    <>
      <Sample row name="Badge">
        <Badge reverse round>
          专供设备
        </Badge>
        <Badge color="BLUE">加机</Badge>
        <Badge color="GREEN" round size="sm">
          已核对
        </Badge>
      </Sample>
      <Sample name="Banner">
        <Banner>本账单所有金额单位均为人民币元，所有费用为含税费用。</Banner>
        <Banner type="info">本次进场申请为加机进场</Banner>
      </Sample>
      <Sample row name="Button">
        <Button size="sm">确定</Button>
        <Button size="sm" type="secondary">
          取消
        </Button>
        <Button size="xs" type="tertiary">
          删除
        </Button>
        <Button size="sm" disabled>
          提交
        </Button>
      </Sample>
      <Sample name="Input, NumberInput">
        <Input value="可清除的文字" counter />
        <NumberInput value={count} min={1} max={5} onChange={({ value }) => setCount(value)} />
      </Sample>
      <Sample name="Toggle, Radio">
        <Toggle value={on} label="提供运输" onChange={({ value }) => setOn(value)} />
        <Radio value={on} label="仅看我创建的" onChange={({ value }) => setOn(value)} />
        <Radio disabled label="不可选" />
      </Sample>
      <Sample name="Card, Table">
        <Card style={{ backgroundColor: '#F8F9FA' }}>
          <CardSection>
            <Table
              columns={[
                { title: '其他费用项', render: 'name' },
                { title: '本期租金小计', render: ({ amount }) => amount, align: 'right', width: 120 },
              ]}
              data={costs}
            />
          </CardSection>
        </Card>
      </Sample>
      <Sample name="BillOtherCost">
        <BillOtherCost
          otherCostVOS={[
            { projectName: '张江创业中心', orderCode: 'DD350001', fuelCost: 300, totalCost: 300 },
          ]}
        />
      </Sample>
      <Sample row name="Dialog">
        <Button size="sm" onPress={() => menu.current?.show()}>
          打开
        </Button>
        <Dialog ref={menu} position="bottom">
          <Node style={{ padding: 20, textAlign: 'center' }}>要离开此页面吗？</Node>
          <Footer round>
            <Button fullWidth type="secondary" onPress={() => menu.current?.hide()}>
              取消
            </Button>
            <Button fullWidth onPress={() => menu.current?.hide()}>
              我知道了
            </Button>
          </Footer>
        </Dialog>
      </Sample>
    </>
  );
}
