import type { ProjectLinkForm } from '@/modules/merchantInformation/pages/customers/ProjectLinkCard';
import { divisionsOf } from '@/services/places/divisions';
import { Authority } from '@/stores/Authority';
import { area, type Call } from '../../Area';
import { readableCustomer } from '../customers/customerRights';
import { paginate, search, where } from '../../lists';
import { fullAddress } from '../../model/addresses';
import type { AllFields } from '../../model/AllFields';
import { time } from '../../model/clock';
import { byLetter } from '../../model/letters';
import { refuse, requirePermission, requireFields } from '../../refuse';
import { dictText, requireEntry } from '../referenceData/dictionaries';
import { findUser } from '../people/users';
import type { CustomerProject } from './CustomerProject';
import type { Project } from './Project';
import { readProjectForm } from './projectForm';

const codeOf = ({ id }: Project) => `GC${id}`;
const creatorOf = ({ creatorId }: Project) => findUser({ id: creatorId }).realName;

const choiceRow = (project: Project) => ({
  ...project,
  ...divisionsOf(project.projectAddr),
  projectCode: codeOf(project),
  projectCreator: creatorOf(project),
});

const listRow = (project: Project) => ({
  id: project.id,
  projectName: project.projectName,
  projectAddr: fullAddress(project.projectAddr),
  buildField: dictText('BUILD_FIELD', project.buildField),
  creator: creatorOf(project),
});

const projectRecord = (project: Project) => ({
  ...project,
  ...divisionsOf(project.projectAddr),
  projectCode: codeOf(project),
  creator: creatorOf(project),
  buildFieldDesc: dictText('BUILD_FIELD', project.buildField),
  constructionStageDesc: dictText('PROJECT_CONSTRUCTION_STAGE', project.constructionStage),
  scaleDesc: dictText('PROJECT_SCALE', project.scale),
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

/** Checks the form that links a customer to a project. `own` is the link that it edits. */
function readLinkForm(call: Call, form: ProjectLinkForm, own?: CustomerProject): AllFields<ProjectLinkForm> {
  requireFields(form, { customerInfoId: '客户', projectInfoId: '工程', customerType: '客户身份' });
  requireEntry('CUSTOMER_ROLE', form.customerType, '客户身份');
  const { customerInfoId, projectInfoId, customerType, remark } = form;
  readableCustomer(call, customerInfoId);
  call.model.projects.get(projectInfoId);
  const twin = where(call.model.customerProjects.all, { customerInfoId, projectInfoId }).find(
    link => link !== own,
  );
  if (twin) refuse('该客户已关联此工程，请勿重复添加');
  return { customerInfoId, projectInfoId, customerType, remark };
}

/** Construction sites, and the customers who work on them. */
export const projects = area({
  title: '工程',
  handlers: {
    'project.list': ({ model, user }, { onlyMe, projectName, ...query }) => {
      requirePermission(user, Authority.menu.project);
      const { provinceCode, cityCode, districtCode } = query;
      const rows = where(model.projects.all, { creatorId: onlyMe ? user.id : undefined }).filter(
        project => where([divisionsOf(project.projectAddr)], { provinceCode, cityCode, districtCode }).length,
      );
      return paginate(search(rows, projectName, ['projectName']).map(listRow), query);
    },

    // Visits and orders link here as well, so no permission is required.
    'project.details': ({ model }, { projectId }) => projectRecord(model.projects.get(projectId)),

    'project.edit': ({ model, user }, { id, ...form }) => {
      requirePermission(user, id ? Authority.project.edit : Authority.project.add);
      const fields = readProjectForm(form);
      if (id) return model.projects.change(id, fields).id;
      return model.projects.add({ ...fields, creatorId: user.id, createTime: time() }).id;
    },

    'project.groupList': ({ model }) => byLetter(model.projects.all.map(choiceRow), row => row.projectName),

    'project.pageForVisitSelect': ({ model, user }, { customerId, condition, ...query }) => {
      const related = where(model.customerProjects.all, { customerInfoId: customerId || 'none' });
      const isNarrow = [query.onlyMe, query.onlyRelaAndMe].includes('true');
      const rows = model.projects.all
        .map(choiceRow)
        .map(row => ({ ...row, existRela: related.some(({ projectInfoId }) => projectInfoId === row.id) }))
        .filter(({ existRela, creatorId }) => !isNarrow || existRela || creatorId === user.id);
      return paginate(search(rows, condition, ['projectName', 'projectCode']), query);
    },

    'customer.customerProjectRelList': (call, query) => {
      requirePermission(call.user, Authority.menu.project);
      requireFields(query, { customerId: '客户' });
      const { id } = readableCustomer(call, query.customerId);
      const links = where(call.model.customerProjects.all, { customerInfoId: id });
      return paginate(links.map(linkRow(call)), query);
    },

    'customer.addCustomerProjectRel': (call, form) => {
      requirePermission(call.user, Authority.customer.relProject);
      call.model.customerProjects.add(readLinkForm(call, form));
    },

    'customer.updateCustomerProjectRel': (call, { id, ...form }) => {
      requirePermission(call.user, Authority.customer.customerDetailProjectUpdate);
      const link = call.model.customerProjects.get(id);
      call.model.customerProjects.change(
        id,
        readLinkForm(call, { ...form, customerInfoId: link.customerInfoId }, link),
      );
    },

    'customer.deleteCustomerProjectRel': (call, { id }) => {
      requirePermission(call.user, Authority.customer.customerDetailProjectDelete);
      const { customerProjects } = call.model;
      readableCustomer(call, customerProjects.get(id).customerInfoId);
      customerProjects.remove(id);
    },
  },
});
