import { pick } from 'es-toolkit';
import { storedChoices } from '@/form/choosers/storedChoices';
import type { FormValues } from '@/form/fields';
import { divisionsOf } from '@/services/places/divisions';
import type { MapAddress } from '@/services/places/MapAddress';
import type { Project, ProjectForm } from './Project';

/** A saved project as the form takes it over. What it does not show goes back with the save. */
export const projectValues = (project: Project): FormValues => ({
  ...project,
  ...storedChoices(project, ['buildField', 'constructionStage', 'scale']),
  mapAddress: { ...divisionsOf(project), ...project.projectAddr },
});

interface ProjectValues extends Partial<Omit<ProjectForm, 'projectAddr'>> {
  showMore?: boolean;
  mapAddress?: MapAddress;
}

/** What is sent to save a project. The region stands beside the address, and of a known project as `division`, too. */
export function projectRequest({ showMore: _, mapAddress, ...values }: ProjectValues): Partial<ProjectForm> {
  const division = mapAddress && divisionsOf(mapAddress);
  return {
    ...values,
    ...division,
    ...(values.id && { division }),
    projectAddr: mapAddress && pick(mapAddress, ['lat', 'lng', 'address', 'addressTitle']),
    buildStart: values.buildStart ?? null,
    buildEnd: values.buildEnd ?? null,
  };
}
