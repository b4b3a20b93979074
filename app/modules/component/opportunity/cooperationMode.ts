import { COOPERATION_MODE } from '@/config/enums/leaseEnums';

const NAMES: Record<string, string | undefined> = {
  [COOPERATION_MODE.INTERMEDIATE_MODE]: '居间模式',
  [COOPERATION_MODE.JOINT_VENTURE_MODE]: '联营模式',
};

/** Subletting (转租) is the default, also for records without a mode. */
export const getCooperationModeName = (mode = ''): string => NAMES[mode] ?? '转租模式';

export const isIntermediateMode = (mode?: string): boolean => mode === COOPERATION_MODE.INTERMEDIATE_MODE;

export const isJointVenture = (mode?: string): boolean => mode === COOPERATION_MODE.JOINT_VENTURE_MODE;
