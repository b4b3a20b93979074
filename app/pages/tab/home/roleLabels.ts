import type { RoleItem } from '@/stores/userStore';

/** The names that the field staff use for the BD roles. */
const LABELS: Partial<Record<string, string>> = { SALES_BD: '客户BD', MERCHANTS_BD: '商户BD' };

export const roleLabels = (roles: RoleItem[]) =>
  roles.map(({ code, name }) => LABELS[code] ?? name).join(' | ');
