import { api } from '@/api/api';
import { recordChanged } from '@/kit/screen/recordChanges';
import type { AuthorizedSigner } from '@/modules/component/signers/AuthorizedSigner';
import { remindSigner } from '@/modules/component/signers/remindSigner';
import { Authority } from '@/stores/Authority';
import type { SiteDevice } from '../records/SiteDevice';
import { askForCode } from './askForCode';
import { ChoosableDevices } from './ChoosableDevices';
import { confirmationButtons } from './confirmationButtons';
import { type EnterDeviceListParams, countVehicles, devicesOn, useEnterDevices } from './enterDevices';
import { entryActions } from './entryActions';
import { isUnderReview } from './listedDevice';
import { VehicleCard } from './VehicleCard';

const { enterConfirmAdd, enterUploadConfirmOrder } = Authority.enterApply;

/** Asks the customer's signer to confirm the devices, by a link, a text message or an SMS code. */
function remind({ enterApplyId, customerId, customerOrderId }: EnterDeviceListParams, devices: SiteDevice[]) {
  const by = ({ firstContactsId }: AuthorizedSigner) => ({
    customerConfirmId: firstContactsId,
    enterApplyId,
  });
  // Devices in a paper confirmation wait for the dispatcher's review instead.
  const open = devices.filter(device => !isUnderReview(device));
  return remindSigner({
    query: { customerOrderId, hideType: 1 },
    act: '确认',
    staysOpen: true,
    getLink: signer => api.enterConfirm.getShareLink(by(signer)),
    sendMessage: signer => api.enterConfirm.sendNoticeMsg(by(signer)),
    deviceCount: open.length,
    confirmByCode:
      open.length > 0 &&
      (signer =>
        askForCode({
          phone: signer.firstContactsPhone,
          requestCode: () =>
            api.user.sendSmsCaptchaOnlyThird({
              webType: 'CRM_APP',
              smsType: 'ENTER_CONFIRM',
              mobile: signer.firstContactsPhone,
            }),
          confirm: async smsCaptcha => {
            await api.enterConfirm.enterConfirmAdd({
              ...by(signer),
              smsCaptcha,
              customerId,
              devices: open.map(({ serviceDeviceId }) => ({ serviceDeviceId })),
            });
            $toast('已确认进场！');
            recordChanged(enterApplyId);
          },
        })),
  });
}

/** Devices on the site that the customer has yet to confirm. */
export function EnterDeviceAwaitingTab({ apply }: { apply: EnterDeviceListParams }) {
  const request = useEnterDevices(apply, 'WAITING_CONFIRM_APPROACH');
  return (
    <ChoosableDevices
      request={request}
      devicesOf={devicesOn}
      count={countVehicles}
      card={(vehicle, boxes) => <VehicleCard vehicle={vehicle} actions={entryActions} {...boxes} />}
      code={enterConfirmAdd}
      isLocked={isUnderReview}
      buttons={confirmationButtons({
        remind: () => remind(apply, devicesOn(request.data ?? [])),
        code: enterUploadConfirmOrder,
        upload: data => $navigate('UploadConfirmOrder', { ...apply, type: 'enter', data }),
      })}
    />
  );
}
