import { api } from '@/api/api';
import type { FileAttachment } from '@/form/attachments/FileAttachment';
import type { FormValues } from '@/form/fields';
import { FieldNote } from '@/form/FieldNote';
import { type Fields, when } from '@/form/fieldTypes';
import { formatDate } from '@/services/dates';
import type { ContractRecord } from '../details/ContractView';

declare module '@/api/Calls' {
  interface Calls {
    'contract.tenantContractSign': (signed: SignedFiles) => void;
    'contract.uploadSignFile': (signed: SignedFiles) => void;
    'contract.customerContractUploadContract': (signed: SignedFiles) => void;
    'contract.customerContractSign': (contract: { id: string }) => void;
  }
}

/** The files of a contract signed on paper, and the date. The screens use different field names for the files. */
export interface SignedFiles {
  id: string;
  signDate?: string;
  contracts?: FileAttachment[];
  contractAttachmentList?: FileAttachment[];
  contractsUploadType?: 'IMG_CONTRACT';
  lowGrossMarginApprovalScreenshotList?: FileAttachment[];
  accountingPeriodApprovalScreenshotList?: FileAttachment[];
}

type Upload = (signed: SignedFiles) => Promise<unknown>;

/** A screen for submitting something after a contract has been signed. */
export interface Submission {
  title: string;
  button: string;
  /** A text above the fields. */
  notice?: string;
  /** The fields, which may depend on what was submitted before and on the contract's type. */
  fields: (stored: FormValues, type?: string) => Fields;
  /** Starting values in addition to what was submitted before. */
  start?: (stored: FormValues) => FormValues;
  /** Builds the request, without the contract's id. By default, all values of the form are sent. */
  request?: (values: FormValues) => FormValues;
  save: Upload;
  /** Loads the contract, to check whether a submission without a response has arrived. */
  load: (query: { id: string }) => Promise<ContractRecord>;
  done: string;
}

type Side = Pick<Submission, 'save' | 'load'>;
const ofMerchant: Side = { save: api.contract.tenantContractSign, load: api.contract.tenantContractDetail };
const ofCustomer: Side = {
  save: api.contract.customerContractUploadContract,
  load: api.contract.customerContractDetailsNew,
};

const today = () => formatDate(new Date());

const pictures = (title: string, maxSize: number, hint: string) =>
  ({ title, valueType: 'image', maxSize, multiple: true, placeholder: hint }) as const;

const shownPictures = (title: string) => ({ title, valueType: 'image', upload: false }) as const;

const SIGNED_PICTURES = '上传已签署合同附件，图片支持jpg/jpeg/png/gif/bmp文件大小请控制在100m以内';

const uploadPdf = (side: Side, field: string, hint: string): Submission => ({
  ...side,
  title: '上传合同',
  button: '提交',
  fields: () => ({
    [field]: {
      title: '合同',
      valueType: 'fileUpload',
      required: true,
      maxSize: 1,
      fileTypes: ['pdf'],
      placeholder: hint,
    },
  }),
  done: '上传合同成功！',
});

const uploadPictures = (side: Side): Submission => ({
  ...side,
  title: '上传合同',
  button: '提交',
  fields: () => ({
    contracts: { ...pictures('合同文件上传', 30, SIGNED_PICTURES), required: true },
    signDate: { title: '签约时间', valueType: 'date', required: true, maxDate: today() },
  }),
  request: values => ({ ...values, contractsUploadType: 'IMG_CONTRACT' }),
  done: '上传合同成功！',
});

/** The screens for submitting signed contracts, by name. */
export const submissions = {
  TenantContractSign: {
    title: '确认签约',
    button: '确认签约',
    fields: () => ({
      signDate: { title: '签署日期', valueType: 'date', required: true },
      contractAttachmentList: {
        title: '上传附件',
        valueType: 'fileUpload',
        placeholder: '请上传已签约合同附件',
        footer: () => (
          <FieldNote color="#A1A9B5" text="支持pdf/docx/doc/rar/zip/7z格式，文件大小请控制在100M以内" />
        ),
      },
    }),
    ...ofMerchant,
    done: '确认签约成功',
  },

  ContractSignUpload: {
    title: '上传签约文件',
    button: '提交',
    fields: (_stored, type) => ({
      contractAttachmentList: {
        ...pictures('签约文件', 10, '纸质签约合同请上传清晰实拍图，通过上上签签约可上传合同截图'),
        required: true,
      },
      signDate: { title: '签署日期', valueType: 'date', required: true },
      ...when(type !== 'customerContract', {
        lowGrossMarginApprovalScreenshotList: pictures(
          '低毛利率审批截图',
          3,
          '测算毛利率低的零租合同请上传企业微信内的审批结果截图',
        ),
      }),
      accountingPeriodApprovalScreenshotList: pictures(
        '账期审批截图',
        3,
        '长账期合同请上传企业微信内的审批结果截图',
      ),
    }),
    start: ({ signDate }) => ({ signDate: signDate || today() }),
    save: api.contract.uploadSignFile,
    load: ofCustomer.load,
    done: '上传签约文件成功',
  },

  ContractSign: {
    title: '确认签约',
    button: '提交',
    notice: '请仔细检查签约文件内容及审批截图；若文件内容有误或不完整，请联系客户BD重新上传。',
    fields: ({
      lowGrossMarginApprovalScreenshotList: lowMargin,
      accountingPeriodApprovalScreenshotList: period,
    }) => ({
      contractAttachmentList: shownPictures('签约文件'),
      ...when((lowMargin as unknown[] | undefined)?.length, {
        lowGrossMarginApprovalScreenshotList: shownPictures('低毛利率审批截图'),
      }),
      ...when((period as unknown[] | undefined)?.length, {
        accountingPeriodApprovalScreenshotList: shownPictures('账期审批截图'),
      }),
    }),
    request: () => ({}),
    save: api.contract.customerContractSign,
    load: ofCustomer.load,
    done: '确认签约成功',
  },

  UploadContract: uploadPdf(ofMerchant, 'contractAttachmentList', '请上传合同(最多上传一份)'),
  CustomerUploadContract: uploadPdf(
    ofCustomer,
    'contracts',
    '上传已签署合同附件。只支持PDF，文件大小请控制在100m以内',
  ),
  UploadContractImage: uploadPictures(ofMerchant),
  CustomerUploadContractImage: uploadPictures(ofCustomer),
} satisfies Record<string, Submission>;
