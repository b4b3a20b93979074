import type { ReactNode, Ref } from 'react';
import { AdminPage, type AdminPageHandle } from './AdminPage';
import { containerRequests } from './containerRequests';
import { containerSeed } from './pageSeeds';

interface H5WebContainerProps {
  ref?: Ref<AdminPageHandle>;
  /** The page's path, made by `pagePath` when it holds an id. */
  params: { uri?: string };
  /** Shown until the page's own title bar has loaded. */
  titleBar?: ReactNode;
}

/**
 * A page of the admin web site that sends `containerRequests`. Most of these pages are about merchants' devices and
 * warehouses. All other pages need a `BusinessWebView`.
 */
export const H5WebContainer = ({ ref, params: { uri = '' }, titleBar }: H5WebContainerProps) => (
  <AdminPage ref={ref} uri={uri} requests={containerRequests} seedOf={containerSeed} titleBar={titleBar} />
);
