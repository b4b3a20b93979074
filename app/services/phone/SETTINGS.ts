import { links } from '@/platform/links';

/** Opens the app's page of the system settings. */
export const SETTINGS = () => links.openSettings();
