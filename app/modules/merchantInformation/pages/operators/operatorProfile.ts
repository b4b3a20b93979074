import { realNameColor } from '@/modules/component/operator/operators';
import type { RecordSection } from '@/kit/screen/RecordSections';
import { phoneEncrypt } from '@/services/formats';
import type { Operator } from './Operator';

/** A machine operator's personal data, licences and merchants. */
export const operatorProfile = (operator: Operator): RecordSection[] => {
  const { name, phone, idCardFront, idCardBack, credentials = [] } = operator;
  const tag = { name: operator.realNameAuthDesc, color: realNameColor(operator.realNameAuth) };
  return [
    {
      rows: [
        { name: '姓名', value: name, subTags: [tag] },
        { name: '电话', value: phone && phoneEncrypt(phone), type: 'phone', telPhone: phone },
        { name: '身份证正反面', value: { idCardFront, idCardBack }, type: 'idCard' },
        {
          name: '操作证/驾驶证',
          value: credentials.map(({ credentialsFileId, credentialsUrl }) => ({
            fileId: credentialsFileId,
            url: credentialsUrl,
          })),
          type: 'imgList',
        },
      ],
    },
    {
      title: '关联企业',
      rows: operator.operatorTenantRelationList.map(({ tenantId, tenantName }) => ({
        value: tenantName,
        onPress: () => $navigate('MerchantDetails', { id: tenantId }),
      })),
    },
  ];
};
