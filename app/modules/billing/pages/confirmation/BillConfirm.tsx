import type { FileAttachment } from '@/form/attachments/FileAttachment';
import type { Fields } from '@/form/fieldTypes';
import { TipBar } from '@/kit/display/TipBar';
import { FormScreen } from '@/kit/screen/FormScreen';
import { useParams } from '@/kit/screen/useParams';
import { formatDate } from '@/services/dates';
import { billDate, monthOf } from '../billMonth';
import { billSides } from '../billSides';

declare module '@/services/screens' {
  interface Screens {
    BillConfirm: {
      billId: string;
      isCustomer: boolean;
      /** 2026-11 */
      billCycle: string;
      /** The day of the month on which bills are sent out. */
      billDay: number;
    };
  }
}

type Confirm = (confirmation: BillConfirmation) => BillConfirmResult | undefined;

declare module '@/api/Calls' {
  interface Calls {
    'billing.billCustomerConfirm': Confirm;
    'billing.billMerchantConfirm': Confirm;
  }
}

/** The request that submits a confirmation on paper. `id` is that of the bill. */
export interface BillConfirmation {
  id: string;
  confirmDate: string;
  attachments?: FileAttachment[];
}

interface BillConfirmResult {
  submitResult?: boolean;
  /** Why the server refused the confirmation. */
  resultMsg?: string;
}

const fieldsUntil = (today: string) =>
  ({
    attachments: {
      title: '文件上传',
      valueType: 'pdf&image',
      maxSize: 5,
      placeholder:
        '请上传清晰图片或PDF文档，图片支持jpg/jpeg/png/gif/bmp格式，单文件大小请控制在10M以内，最多上传5个文件。',
    },
    confirmDate: { title: '对账确认日期', valueType: 'date', required: true, maxDate: today },
  }) satisfies Fields;

/** The form for submitting the confirmation of a bill on paper. */
export function BillConfirm() {
  const { billId = '', isCustomer, billCycle = '', billDay } = useParams<'BillConfirm'>();
  const { confirm } = billSides[isCustomer ? 'BillingCustomer' : 'BillingMerchant'];
  return (
    <FormScreen
      title="上传账单确认件"
      header={<TipBar text="请上传客户线下确认的账单纸质件，提交将自动发起企业微信审批流程。" />}
      fields={fieldsUntil(formatDate(new Date()))}
      id={billId}
      check={async form => {
        const { confirmDate = '' } = form.getData();
        if (!billDay || confirmDate < billDate(billCycle, billDay)) {
          throw new Error(
            `${monthOf(billCycle) ?? '-'}月${billDay ?? '-'}日账单出账给客户，请准确填写对账确认日期`,
          );
        }
        await form.validateFields();
      }}
      save={async (confirmation: BillConfirmation) => {
        const result = await confirm(confirmation);
        if (result && result.submitResult !== true) throw new Error(result.resultMsg || '提交失败');
      }}
      saveTitle="确认并提交审批"
      onSaved={() => {
        $toast('提交成功');
        $goBack();
      }}
    />
  );
}
