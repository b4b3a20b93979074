interface Purpose {
  id: string;
  name: string;
  children: { id: string; name: string }[];
}

/** Why merchants are visited: purposes, and what is chosen within them. */
export const merchantPurposes: Purpose[] = [
  {
    id: '1',
    name: '拓展商户',
    children: [
      { id: '11', name: '初次拜访' },
      { id: '12', name: '洽谈签约' },
    ],
  },
  {
    id: '2',
    name: '核实设备',
    children: [
      { id: '21', name: '现场验机' },
      { id: '22', name: '更新设备信息' },
    ],
  },
  {
    id: '3',
    name: '商户维护',
    children: [
      { id: '31', name: '对账结算' },
      { id: '32', name: '客情维护' },
    ],
  },
];
