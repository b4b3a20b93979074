import { useParams } from '@/kit/screen/useParams';
import { StaticPage } from '@/kit/webPages/StaticPage';

declare module '@/services/screens' {
  interface Screens {
    PrivacyAgreement: { title: string; uri: string };
  }
}

export function PrivacyAgreement() {
  const { title, uri = '' } = useParams<'PrivacyAgreement'>();
  return <StaticPage title={title} uri={uri} />;
}
