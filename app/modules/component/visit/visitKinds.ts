import { api } from '@/api/api';
import { Authority } from '@/stores/Authority';
import { PARTIES } from '../party/PARTIES';
import { SELECT_TYPE, type SelectListConfig } from '../selectList/SELECT_TYPE';
import { dictionaryPurposes, merchantPurposes, type Purposes } from './purposes';

export type VisitType = 'CUSTOMER' | 'TENANT' | 'PROJECT';

interface VisitKind {
  /** Who or what is visited, as titles and labels call it. */
  name: string;
  /** The character that marks this kind on cards. */
  badge: string;
  /** The prefix of the visit's fields for its target: customerId, customerName … */
  target: 'customer' | 'tenant' | 'project';
  /** The screen that shows the target. */
  screen: 'CustomerDetails' | 'MerchantDetails' | 'ProjectDetails';
  /** The list from which the target is chosen. */
  targetList: SelectListConfig;
  /** What a visitor has to be near when visiting in person. */
  place: string;
  /** The visit may be about a project that the target works on. */
  hasProject?: boolean;
  purposes: Purposes;
  list: typeof api.visit.visitCustomer;
  details: typeof api.visit.visitCustomerDetails;
  add: typeof api.visit.visitCustomerAdd;
  edit: typeof api.visit.visitCustomerEdit;
  codes: { list: string; add: string; edit: string };
}

const { visit: codes } = Authority;

/** Everything that differs between visits to customers, merchants and projects. */
export const visitKinds: Record<VisitType, VisitKind> = {
  CUSTOMER: {
    name: PARTIES.customer.word,
    badge: '客',
    target: 'customer',
    screen: 'CustomerDetails',
    targetList: SELECT_TYPE.pagedCustomer,
    place: '客户或关联工程',
    hasProject: true,
    purposes: dictionaryPurposes('visit_customer_objective'),
    list: api.visit.visitCustomer,
    details: api.visit.visitCustomerDetails,
    add: api.visit.visitCustomerAdd,
    edit: api.visit.visitCustomerEdit,
    codes: { list: codes.viewCustomer, add: codes.addCustomer, edit: codes.editCustomer },
  },
  TENANT: {
    name: PARTIES.tenant.word,
    badge: '商',
    target: 'tenant',
    screen: 'MerchantDetails',
    targetList: SELECT_TYPE.tenant,
    place: '商户或仓库',
    purposes: merchantPurposes,
    list: api.visit.visitTenant,
    details: api.visit.visitTenantDetails,
    add: api.visit.visitTenantAdd,
    edit: api.visit.visitTenantEdit,
    codes: { list: codes.viewMerchant, add: codes.addMerchant, edit: codes.editMerchant },
  },
  PROJECT: {
    name: '工程',
    badge: '工',
    target: 'project',
    screen: 'ProjectDetails',
    targetList: SELECT_TYPE.pagedProject,
    place: '工程',
    purposes: dictionaryPurposes('visit_project_objective'),
    list: api.visit.visitProject,
    details: api.visit.visitProjectDetails,
    add: api.visit.visitProjectAdd,
    edit: api.visit.visitProjectEdit,
    codes: { list: codes.viewProject, add: codes.addProject, edit: codes.editProject },
  },
};

/** The kinds of visits, in the order of their tabs. */
export const visitTypes = Object.keys(visitKinds) as VisitType[];
