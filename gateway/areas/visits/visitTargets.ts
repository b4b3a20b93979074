import { Authority } from '@/stores/Authority';
import type { Call } from '../../Area';
import { customerRecord } from '../customers/customerRecord';
import { readableCustomer } from '../customers/customerRights';
import { merchantOf } from '../merchants/merchants';
import type { VisitType } from './Visit';

export interface VisitTarget {
  /** The beginning of the target's fields in a visit: customerId, customerName … */
  prefix: 'customer' | 'tenant' | 'project';
  label: string;
  find: (call: Call, id: string) => { name: string; address: string };
  addCode: string;
  editCode: string;
}

const { visit: codes } = Authority;

/** Who or what can be visited. */
export const visitTargets: Record<VisitType, VisitTarget> = {
  CUSTOMER: {
    prefix: 'customer',
    label: '拜访客户',
    find: (call, id) => {
      const { name, addr } = customerRecord(call, readableCustomer(call, id));
      return { name, address: addr.address };
    },
    addCode: codes.addCustomer,
    editCode: codes.editCustomer,
  },
  TENANT: {
    prefix: 'tenant',
    label: '拜访商户',
    find: (call, id) => {
      const { tenantName, address } = merchantOf(call, id);
      return { name: tenantName, address };
    },
    addCode: codes.addMerchant,
    editCode: codes.editMerchant,
  },
  PROJECT: {
    prefix: 'project',
    label: '拜访工程',
    find: ({ model }, id) => {
      const { projectName, projectAddr } = model.projects.get(id);
      return { name: projectName, address: projectAddr.address };
    },
    addCode: codes.addProject,
    editCode: codes.editProject,
  },
};
