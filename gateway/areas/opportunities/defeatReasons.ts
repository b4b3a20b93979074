interface DefeatReason {
  id: string;
  defeatName: string;
  children?: DefeatReason[];
}

/** Why opportunities are lost: groups, and what is chosen within them. */
export const defeatReasons: DefeatReason[] = [
  {
    id: '1',
    defeatName: '价格原因',
    children: [
      { id: '101', defeatName: '报价高于同行' },
      { id: '102', defeatName: '客户预算不足' },
    ],
  },
  {
    id: '2',
    defeatName: '设备原因',
    children: [
      { id: '201', defeatName: '无可租设备' },
      { id: '202', defeatName: '无法按时进场' },
    ],
  },
  { id: '3', defeatName: '工程取消' },
];

export const defeatReasonOf = (id: string): DefeatReason | undefined =>
  defeatReasons.flatMap(reason => [reason, ...(reason.children ?? [])]).find(reason => reason.id === id);
