import type { WebPageProps } from './WebPage';

export const WebPage = ({ uri }: WebPageProps) => (
  <iframe
    src={uri}
    title={uri}
    sandbox="allow-scripts"
    style={{ border: 0, width: '100%', height: '100%' }}
  />
);
