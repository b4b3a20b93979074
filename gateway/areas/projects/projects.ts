import { Authority } from '@/stores/Authority';
import type { Area, Call } from '../../Area';
import { readableCustomer } from '../customers/customerRights';
import { type PageQuery, page, search, where } from '../../lists';
import type { CustomerProject } from './CustomerProject';
import { dictText } from '../lookUps/dictionaries';
import { byLetter } from '../../model/letters';
import type { Project } from './Project';
import { findUser } from '../people/users';
import { requireCode, requireFields } from '../../refuse';

interface ProjectChoice extends PageQuery {
  condition?: string;
  /** Either leaves only the projects that the user created or that the customer takes part in. */
  onlyMe?: string;
  onlyRelaAndMe?: string;
  customerId?: string;
}

const choiceRow = (project: Project) => ({
  ...project,
  projectCode: `GC${project.id}`,
  projectCreator: findUser({ id: project.creatorId }).realName,
});

const linkRow =
  ({ model }: Call) =>
  (link: CustomerProject) => {
    const { projectName, projectAddr, constructionStage } = model.projects.get(link.projectInfoId);
    return {
      ...link,
      projectName,
      address: projectAddr.address,
      constructionStageDesc: dictText('PROJECT_CONSTRUCTION_STAGE', constructionStage),
      customerTypeDesc: dictText('CUSTOMER_ROLE', link.customerType),
    };
  };

/** Construction sites, and which customers work on them. */
export const projects: Area = {
  title: '工程',
  handlers: {
    'project.groupList': ({ model }) => byLetter(model.projects.all.map(choiceRow), row => row.projectName),

    'project.pageForVisitSelect': ({ model, user }, { customerId, condition, ...query }: ProjectChoice) => {
      const related = where(model.customerProjects.all, { customerInfoId: customerId ?? 'none' });
      const isNarrow = [query.onlyMe, query.onlyRelaAndMe].includes('true');
      const rows = model.projects.all
        .map(choiceRow)
        .map(row => ({ ...row, existRela: related.some(({ projectInfoId }) => projectInfoId === row.id) }))
        .filter(({ existRela, creatorId }) => !isNarrow || existRela || creatorId === user.id);
      return page(search(rows, condition, ['projectName', 'projectCode']), query);
    },

    'customer.customerProjectRelList': (call, query: PageQuery & { customerId: string }) => {
      requireCode(call.user, Authority.menu.project);
      requireFields(query, { customerId: '客户' });
      const { id } = readableCustomer(call, query.customerId);
      const links = where(call.model.customerProjects.all, { customerInfoId: id });
      return page(links.map(linkRow(call)), query);
    },

    'customer.deleteCustomerProjectRel': (call, { id }: { id: string }) => {
      requireCode(call.user, Authority.customer.customerDetailProjectDelete);
      const { customerProjects } = call.model;
      readableCustomer(call, customerProjects.get(id).customerInfoId);
      customerProjects.remove(id);
    },
  },
};
