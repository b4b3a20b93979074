import { pick } from 'es-toolkit';
import { api } from '@/api/api';
import { hasAllFiles } from '@/form/attachments/FileAttachment';
import type { FormValues } from '@/form/fields';
import { FormScreen } from '@/kit/screen/FormScreen';
import { useParams } from '@/kit/screen/useParams';
import { sideOf } from '@/modules/component/party/PARTIES';
import { ORDER_SIDES, type OrderKind } from '../orderSides';
import { orderHasStatus } from '../orderState';
import { CONTRACT_TYPES, paperFields, type SignedOrder } from './paperFields';
import type { uploadParams } from './uploadParams';

type UploadedBefore = ReturnType<typeof uploadParams>['data'];
type OrderSignUploadParams = Partial<ReturnType<typeof uploadParams>> & { orderType?: string };

declare module '@/services/screens' {
  interface Screens {
    OrderSignUpload: OrderSignUploadParams;
    LeagueOrderSignUpload: OrderSignUploadParams;
  }
}

const { standard, zeroRental, thirdParty } = CONTRACT_TYPES;

const ordinary = { types: [standard, zeroRental, thirdParty], contractName: '合同', extra: () => ({}) };

const PARTIES = {
  customer: { ...ordinary, save: api.order.customerOfflineSign },
  tenant: { ...ordinary, save: api.order.tenantOrderOfflineSign },
  league: {
    types: [standard, thirdParty],
    contractName: '框架合同',
    save: api.leagueOrder.customerOfflineSign,
    extra: ({ orderAttachmentList }: FormValues) => ({
      contractsUploadType: 'IMG_CONTRACT',
      orderContracts: orderAttachmentList,
    }),
  },
};

/** The form for uploading an order that was signed on paper. It then has to be approved. */
function PaperUpload({ side, ...order }: OrderSignUploadParams & { side: OrderKind }) {
  const { id, contractId, hasSign = false, isIntermediateMode = false, contractsTypeName, data = {} } = order;
  const former: Partial<UploadedBefore> = data;
  const { types, contractName, save, extra } = PARTIES[side];
  const { word } = ORDER_SIDES[sideOf(order.orderType)];
  const offered = isIntermediateMode ? [standard] : types;
  const withContract = !isIntermediateMode && !hasSign;
  return (
    <FormScreen
      title="上传签约文件"
      id={id}
      load={() => Promise.resolve(hasSign ? pick(former, ['orderAttachmentList', 'signDate']) : former)}
      fields={paperFields({ types: offered, former: contractsTypeName, withContract, word, contractName })}
      // This includes what was entered before the user changed the contract type, as the server may rely on it.
      request={values => ({ ...values, ...extra(values), contractId, signContract: !hasSign })}
      save={save}
      hasTakenEffect={async ({ orderAttachmentList }: SignedOrder) => {
        const order = await ORDER_SIDES[side].load(id!);
        return (
          orderHasStatus('APPROVE_IN', 'COMPLETED_SIGN')(order) &&
          hasAllFiles(order.orderAttachmentList, orderAttachmentList)
        );
      }}
      saveTitle="确认并提交审批"
      onSaved={() => {
        $toast('已提交审批');
        $goBack();
      }}
    />
  );
}

export function OrderSignUpload() {
  const params = useParams<'OrderSignUpload'>();
  return <PaperUpload {...params} side={sideOf(params.orderType)} />;
}

export const LeagueOrderSignUpload = () => (
  <PaperUpload {...useParams<'LeagueOrderSignUpload'>()} side="league" />
);
