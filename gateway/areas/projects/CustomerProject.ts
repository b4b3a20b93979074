import type { ProjectLinkForm } from '@/modules/merchantInformation/pages/customers/ProjectLinkCard';
import type { Customer } from '../customers/Customer';
import type { Project } from './Project';
import { Records } from '../../model/Records';

/** The role that a customer has in a project. */
export interface CustomerProject extends ProjectLinkForm {
  id: string;
}

export const customerProjectRecords = (customers: Customer[], projects: Project[]) =>
  new Records<CustomerProject>(
    310001,
    customers.flatMap(({ id: customerInfoId }, index) =>
      index % 2
        ? []
        : [projects[index % projects.length]!, projects[(index + 3) % projects.length]!].map(
            ({ id: projectInfoId }, part) => ({
              customerInfoId,
              projectInfoId,
              customerType: part ? 'LABOUR' : 'GENERAL',
              remark: part ? '负责塔楼主体劳务' : undefined,
            }),
          ),
    ),
  );
