import type { ProjectForm } from '@/modules/merchantInformation/pages/projects/Project';
import { type Divisions, divisionsOf } from '@/services/places/divisions';
import type { MapAddress } from '@/services/places/MapAddress';
import type { AllFields } from '../../model/AllFields';
import { refuse, requireFields } from '../../refuse';
import { requireEntry } from '../referenceData/dictionaries';
import type { Project } from './Project';

/** Checks the form and turns it into the project's fields. */
export function readProjectForm(
  form: ProjectForm,
): AllFields<Omit<Project, 'id' | 'creatorId' | 'createTime'>> {
  requireFields(form, {
    projectName: '工程名称',
    projectAddr: '详细地址',
    provinceCode: '详细地址',
    buildField: '建筑领域',
    constructionStage: '施工阶段',
  });
  requireFields(form.projectAddr, { addressTitle: '详细地址', lat: '工程位置', lng: '工程位置' });
  requireEntry('BUILD_FIELD', form.buildField, '建筑领域');
  requireEntry('PROJECT_CONSTRUCTION_STAGE', form.constructionStage, '施工阶段');
  if (form.scale) requireEntry('PROJECT_SCALE', form.scale, '工程规模');
  const { buildStart, buildEnd } = form;
  if (buildStart && buildEnd && buildStart > buildEnd) refuse('建设起始日期不能晚于建设结束日期');

  const { lat, lng } = form.projectAddr;
  const region = divisionsOf(form) as Pick<MapAddress, keyof Divisions>;
  const path = [region.provinceName, region.cityName, region.districtName].join('/');
  // The app doesn't send fields that the user has cleared. They are set to undefined here, which clears the stored
  // values.
  return {
    projectName: form.projectName,
    buildField: form.buildField,
    constructionStage: form.constructionStage,
    buildStart,
    buildEnd,
    owner: form.owner,
    generalContracting: form.generalContracting,
    scale: form.scale,
    investment: form.investment,
    pictures: form.pictures,
    message: form.message,
    projectAddr: { ...region, ...form.projectAddr, path, latitude: lat, longitude: lng },
  };
}
