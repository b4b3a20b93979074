import type { ReactNode, Ref } from 'react';
import { AdminPage, type AdminPageHandle } from './AdminPage';
import { containerRequests } from './containerRequests';
import { containerSeed } from './pageSeeds';

interface H5WebContainerProps {
  ref?: Ref<AdminPageHandle>;
  /** The page's path, made by `pagePath` when it holds an id. */
  params: { uri?: string };
  /** Stands above until the page's own is there. */
  titleBar?: ReactNode;
}

/** A page of the merchants' side, which leaves the title bar and the news of a return to the screen around it. */
export const H5WebContainer = ({ ref, params: { uri = '' }, titleBar }: H5WebContainerProps) => (
  <AdminPage ref={ref} uri={uri} requests={containerRequests} seedOf={containerSeed} titleBar={titleBar} />
);
