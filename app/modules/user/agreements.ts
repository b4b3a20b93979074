import { PRIVACY_POLICY_URL, USER_PROTOCOL_URL } from '@/config/env';

export const AGREEMENTS = {
  protocol: { title: '注册协议', uri: USER_PROTOCOL_URL },
  privacy: { title: '隐私政策', uri: PRIVACY_POLICY_URL },
};

export const openAgreement = (which: keyof typeof AGREEMENTS) =>
  $navigate('PrivacyAgreement', AGREEMENTS[which]);
