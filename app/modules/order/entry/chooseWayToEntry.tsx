import { useState } from 'react';
import { ConfirmModal } from '@/VyComponent/base/ConfirmModal';
import { windows } from '@/VyComponent/base/windows';

type WayToEntry = 'approve' | 'pay';

/** Asks how a personal customer's machines can enter: with a prepayment, or an approved transfer to an enterprise. */
export const chooseWayToEntry = (prepayment: number | string): Promise<WayToEntry | undefined> =>
  windows.present(answer => <LeagueEntryDialog prepayment={prepayment} onClose={answer} />);

interface LeagueEntryDialogProps {
  /** The amount that still has to be prepaid, in yuan. */
  prepayment: number | string;
  onClose: (way?: WayToEntry) => void;
}

function LeagueEntryDialog({ prepayment, onClose }: LeagueEntryDialogProps) {
  const [answer, setAnswer] = useState<{ way?: WayToEntry }>();
  return (
    <ConfirmModal
      visible={!answer}
      title="不能发起进场"
      content={`个人订单，需继续预付${prepayment}元，或完成个人转企业订单审批，才可发起进场。`}
      cancelText="发起审批"
      confirmText="创建收款码"
      onCancel={() => setAnswer({ way: 'approve' })}
      onConfirm={() => (Number(prepayment) ? setAnswer({ way: 'pay' }) : $toast('待支付金额不存在'))}
      onClose={() => setAnswer({})}
      onDismiss={() => onClose(answer?.way)}
    />
  );
}
