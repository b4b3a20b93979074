import dayjs from 'dayjs';
import { attachmentsOf, type FileAttachment } from '@/form/attachments/FileAttachment';
import type { FormValues } from '@/form/fields';
import { type Fields, when } from '@/form/fieldTypes';
import { TipBar } from '@/kit/display/TipBar';
import { WarningBar } from '@/kit/display/WarningBar';

declare module '@/api/Calls' {
  interface Calls {
    'order.customerOfflineSign': (signed: SignedOrder) => void;
    'order.tenantOrderOfflineSign': (signed: SignedOrder) => void;
    'leagueOrder.customerOfflineSign': (signed: SignedOrder) => void;
  }
}

/** The request that uploads an order signed on paper. */
export interface SignedOrder {
  id: string;
  orderContractsType?: string;
  orderAttachmentList: FileAttachment[];
  signDate: string;
  contractId?: string;
  contracts?: FileAttachment[];
  contractSignDate?: string;
  /** Whether the framework contract is signed together with the order. */
  signContract?: boolean;
  /** The joint ventures' server needs the order's files under this name as well. */
  orderContracts?: FileAttachment[];
  contractsUploadType?: 'IMG_CONTRACT';
}

const STANDARD = 'STANDARD_ORDER_CONTRACTS';
const THIRD_PARTY = 'THIRD_PARTY_ORDER_CONTRACTS';

/** The types of contracts that an order can be signed with. */
export const CONTRACT_TYPES = {
  standard: { value: STANDARD, label: '标准订单合同' },
  zeroRental: { value: 'ZERO_RENTAL_ORDER_CONTRACTS', label: '零租合同' },
  thirdParty: { value: THIRD_PARTY, label: '他方合同' },
};

interface PaperOptions {
  types: readonly { value: string; label: string }[];
  /** The name of the type that was uploaded before, which the form starts with. */
  former?: string;
  /** Whether the framework contract still has to be signed. */
  withContract: boolean;
  /** "客户" or "商户" */
  word: string;
  /** The name of the framework contract in the warning that it isn't signed yet. */
  contractName: string;
}

const FILES = '请上传清晰图片或PDF文档，图片支持jpg/jpeg/png/gif/bmp格式，单文件大小请控制在10M以内。';

const files = (name: string, maxSize: number) =>
  ({
    title: `上传${name}文件（最多${maxSize}个）`,
    valueType: 'pdf&image',
    required: true,
    maxSize,
    placeholder: FILES,
    rules: [
      {
        // Another contract type, chosen before, may have allowed more files.
        validator: (chosen: unknown) => {
          if (attachmentsOf(chosen).length > maxSize)
            throw new Error(`${name}文件最多${maxSize}个，请删除多余的文件`);
        },
      },
    ],
  }) as const;

const notAfterOrder = {
  validator: (contractDate: unknown, _config: unknown, { signDate }: FormValues) => {
    if (contractDate && signDate && dayjs(signDate as string).isBefore(contractDate as string, 'day')) {
      throw new Error('合同签约日期不能晚于订单签约日期');
    }
  },
};

/** The fields for an order that was signed on paper, and for its framework contract if both are signed together. */
export const paperFields =
  ({ types, former, withContract, word, contractName }: PaperOptions) =>
  ({ orderContractsType: type }: FormValues) => {
    const isStandard = type === STANDARD;
    const most = type === THIRD_PARTY ? 5 : 2;
    const day = { valueType: 'date', required: true, maxDate: dayjs().format('YYYY-MM-DD') } as const;
    return {
      orderContractsType: {
        title: '选择合同订单类型',
        valueType: 'picker',
        required: true,
        defaultValue: types.find(({ label }) => label === former) ?? types[0],
        options: types,
        topDesc: (
          <>
            {withContract && (
              <WarningBar>
                {`${word}未签署${contractName}${isStandard ? '，需同步上传合同及订单文件' : ''}`}
              </WarningBar>
            )}
            <TipBar text="请上传已签约的纸质件照片，提交将自动发起企业微信审批流程" />
          </>
        ),
      },
      orderAttachmentList: files('订单', most),
      signDate: { ...day, title: '订单签约日期', splitLine: true },
      ...when(withContract && isStandard, {
        contracts: files('合同', most),
        contractSignDate: { ...day, title: '合同签约日期', rules: [notAfterOrder] },
      }),
    } satisfies Fields;
  };
