import type { RoleItem } from '@/stores/userStore';

/** What the BD roles are called in the field. */
const LABELS: Partial<Record<string, string>> = { SALES_BD: '客户BD', MERCHANTS_BD: '商户BD' };

export const roleLabels = (roles: RoleItem[]) =>
  roles.map(({ code, name }) => LABELS[code] ?? name).join(' | ');
