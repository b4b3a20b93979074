import { api } from '@/api/api';
import type { AuthorizedSigner } from '@/modules/component/signers/AuthorizedSigner';
import { remindSigner } from '@/modules/component/signers/remindSigner';
import { Authority } from '@/stores/Authority';
import { ChoosableDevices } from './ChoosableDevices';
import { confirmationButtons } from './confirmationButtons';
import { exitActions } from './exitActions';
import { countDevices, devicesIn, type ExitOfDevices, useExitDevices } from './exitDevices';
import { isUnderReview } from './listedDevice';
import { ModelCard } from './ModelCard';

const { exitConfirmAdd, exitUploadConfirmOrder } = Authority.exitApply;

/** Asks the customer's signer to confirm that the devices may leave, by a link or a text message. */
function remind({ exitApplyId, customerOrderId }: ExitOfDevices) {
  const by = ({ firstContactsId }: AuthorizedSigner) => ({ customerConfirmId: firstContactsId, exitApplyId });
  return remindSigner({
    query: { customerOrderId, hideType: 1 },
    act: '确认',
    staysOpen: true,
    getLink: signer => api.exitConfirm.getShareLink(by(signer)),
    sendMessage: signer => api.exitConfirm.sendNoticeMsg(by(signer)),
  });
}

/** Devices whose exit the customer still has to confirm. */
export const ExitCustomerConfirmTab = ({ apply }: { apply: ExitOfDevices }) => (
  <ChoosableDevices
    request={useExitDevices(apply, 'WAITING_CONFIRM_EXIT')}
    devicesOf={devicesIn}
    count={countDevices}
    card={(group, boxes) => <ModelCard group={group} actions={exitActions} {...boxes} />}
    code={exitConfirmAdd}
    isLocked={isUnderReview}
    buttons={confirmationButtons({
      remind: () => remind(apply),
      code: exitUploadConfirmOrder,
      upload: data => $navigate('UploadConfirmOrder', { ...apply, type: 'exit', data }),
    })}
  />
);
