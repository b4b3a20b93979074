import type { Ref } from 'react';
import { AdminPage, type AdminPageHandle } from './AdminPage';
import { containerRequests } from './containerRequests';
import { containerSeed } from './pageSeeds';

interface H5WebContainerProps {
  ref?: Ref<AdminPageHandle>;
  /** The page's path, made by `pagePath` when it holds an id. */
  params: { uri?: string };
}

/** A page of the merchants' side, which leaves the title bar and the news of a return to the screen around it. */
export const H5WebContainer = ({ ref, params: { uri = '' } }: H5WebContainerProps) => (
  <AdminPage ref={ref} uri={uri} requests={containerRequests} seedOf={containerSeed} />
);
