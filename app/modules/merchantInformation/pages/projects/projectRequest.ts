import { pick } from 'es-toolkit';
import { storedChoices } from '@/form/choosers/storedChoices';
import type { FormValues } from '@/form/fields';
import { divisionsOf } from '@/services/places/divisions';
import type { MapAddress } from '@/services/places/MapAddress';
import type { Project, ProjectForm } from './Project';

/** The form's values for a stored project. Saving also sends back what the form doesn't show. */
export const projectValues = (project: Project): FormValues => ({
  ...project,
  ...storedChoices(project, ['buildField', 'constructionStage', 'scale']),
  mapAddress: { ...divisionsOf(project), ...project.projectAddr },
});

interface ProjectValues extends Partial<Omit<ProjectForm, 'projectAddr'>> {
  showMore?: boolean;
  mapAddress?: MapAddress;
}

/** Builds the request. The region is sent in fields of its own, and for a stored project as `division`, too. */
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
