import { pick } from 'es-toolkit';
import { api } from '@/api/api';
import { SelectAllBar } from '@/modules/component/deviceGroups/SelectAllBar';
import { useTicks } from '@/modules/component/deviceGroups/useTicks';
import { recordChanged } from '@/modules/component/screen/recordChanges';
import type { SiteContact } from '@/modules/component/signers/SiteContact';
import { remindSigner } from '@/modules/component/signers/remindSigner';
import { Authority } from '@/stores/Authority';
import { userStore } from '@/stores/userStore';
import type { SiteDevice } from '../records/SiteDevice';
import { askForCode } from './askForCode';
import { type ApplyOfDevices, countVehicles, devicesOn, useEnterDevices } from './enterDevices';
import { entryActions } from './entryActions';
import { GroupedDevices } from './GroupedDevices';
import { isUnderReview } from './listedDevice';
import { VehicleCard } from './VehicleCard';

const { enterConfirmAdd, enterUploadConfirmOrder } = Authority.enterApply;

/** Has the customer's signer confirm the devices that have come, in whatever way suits them. */
function remind({ enterApplyId, customerId, customerOrderId }: ApplyOfDevices, devices: SiteDevice[]) {
  const by = ({ firstContactsId }: SiteContact) => ({ customerConfirmId: firstContactsId, enterApplyId });
  return remindSigner({
    query: { customerOrderId, hideType: 1 },
    act: '确认',
    staysOpen: true,
    getLink: signer => api.enterConfirm.getShareLink(by(signer)),
    sendMessage: signer => api.enterConfirm.sendNoticeMsg(by(signer)),
    confirmByCode: signer =>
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
            // What is on paper is the dispatcher's to decide.
            devices: devices
              .filter(device => !isUnderReview(device))
              .map(({ serviceDeviceId }) => ({ serviceDeviceId })),
          });
          $toast('已确认进场！');
          recordChanged(enterApplyId);
        },
      }),
  });
}

/** Devices on the site that the customer has yet to confirm. */
export function UnconfirmedDevices({ apply }: { apply: ApplyOfDevices }) {
  const request = useEnterDevices(apply, 'WAITING_CONFIRM_APPROACH');
  const devices = devicesOn(request.data ?? []);
  const { chosen, boxOver } = useTicks({
    items: request.data && devices,
    idOf: ({ serviceDeviceId }) => serviceDeviceId,
    isLocked: isUnderReview,
  });
  const canChoose = userStore.checkAuthority(enterConfirmAdd);
  const upload = () =>
    $navigate('UploadConfirmOrder', {
      ...pick(apply, [
        'enterApplyId',
        'customerId',
        'customerOrderId',
        'partyBName',
        'projectName',
        'projectAddr',
      ]),
      type: 'enter',
      data: chosen,
    });

  return (
    <GroupedDevices
      request={request}
      count={countVehicles}
      card={vehicle => (
        <VehicleCard
          vehicle={vehicle}
          actions={entryActions}
          box={canChoose ? boxOver(vehicle.serviceDevices) : undefined}
          boxOf={device => boxOver([device])}
        />
      )}
      bar={
        canChoose && (
          <SelectAllBar
            box={boxOver(devices)}
            count={chosen.length}
            button={{ title: '提醒客户确认', onPress: () => void remind(apply, devices) }}
            second={
              userStore.checkAuthority(enterUploadConfirmOrder)
                ? { title: '上传确认单', disabled: !chosen.length, onPress: upload }
                : undefined
            }
          />
        )
      }
    />
  );
}
