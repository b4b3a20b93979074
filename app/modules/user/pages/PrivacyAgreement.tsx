import { useParams } from '@/modules/component/screen/useParams';
import { StaticPage } from '@/modules/component/webPages/StaticPage';

declare module '@/services/screens' {
  interface Screens {
    PrivacyAgreement: { title: string; uri: string };
  }
}

export function PrivacyAgreement() {
  const { title, uri = '' } = useParams<'PrivacyAgreement'>();
  return <StaticPage title={title} uri={uri} />;
}
