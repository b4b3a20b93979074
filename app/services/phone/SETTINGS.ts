import { links } from '@/platform/links';

/** Opens the app's page in the system settings. */
export const SETTINGS = () => links.openSettings();
