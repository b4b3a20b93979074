import { COOPERATION_MODE } from '@/config/enums/leaseEnums';

const NAMES: Record<string, string | undefined> = {
  [COOPERATION_MODE.INTERMEDIATE_MODE]: '居间模式',
  [COOPERATION_MODE.JOINT_VENTURE_MODE]: '联营模式',
};

/** Sublet business is the rule, also where a record names no mode. */
export const getCooperationModeName = (mode = ''): string => NAMES[mode] ?? '转租模式';

export const isIntermediateMode = (mode?: string): boolean => mode === COOPERATION_MODE.INTERMEDIATE_MODE;
