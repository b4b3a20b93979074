import type { RecordSection } from '@/kit/screen/RecordSections';
import { inRed } from '@/kit/values/inRed';
import { type CustomerInfoApproval, isWaiting } from './CustomerInfoApproval';

/** The submitted documents, and the decision about them. */
export function approvalProfile(approval: CustomerInfoApproval): RecordSection[] {
  const { status, statusDesc, idCardFront, idCardBack } = approval;
  const enterprise = approval.type === 'ENTERPRISE_INFO';
  const decided = !isWaiting(approval);
  return [
    {
      rows: [
        { name: '客户名称', value: approval.customerName },
        { name: '统一社会信用代码', value: approval.unifiedSocialCreditCode, visible: enterprise },
        { name: '法人姓名', value: approval.legalPerson, visible: enterprise },
        { name: '签署人姓名', value: approval.contractSignerName, visible: enterprise },
        {
          name: '身份证号码',
          value: approval.contractSignerIdNumber || approval.unifiedSocialCreditCode,
        },
        { name: '联系电话', value: approval.contractSignerPhone, visible: enterprise },
        { name: '授权书', value: approval.authorizationLetter, type: 'imgList', visible: enterprise },
        { name: '身份证正反面', value: { idCardFront, idCardBack }, type: 'idCard', visible: !enterprise },
        { name: '客户BD', value: approval.salesBdName },
        { name: '审核人', value: approval.approver, visible: decided },
        { name: '提交时间', value: approval.createTime },
        { name: '审核时间', value: approval.approveTime, visible: decided },
        { name: '审核状态', value: status === 'APPROVED' ? '通过' : statusDesc, visible: decided },
        {
          name: '失败原因',
          value: approval.rejectedReason,
          renderValue: inRed,
          visible: status === 'REJECTED',
        },
      ],
    },
  ];
}
