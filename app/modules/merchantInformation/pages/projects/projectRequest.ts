import { pick } from 'es-toolkit';
import { storedChoices } from '@/form/choosers/storedChoices';
import type { FormValues } from '@/form/fields';
import { divisionsOf } from '@/services/places/divisions';
import type { MapAddress } from '@/services/places/MapAddress';
import type { Project } from './Project';

/** A saved project as the form takes it over. What it does not show goes back with the save. */
export const filledProject = (project: Project): FormValues => ({
  ...project,
  ...storedChoices(project, ['buildField', 'constructionStage', 'scale']),
  mapAddress: { ...divisionsOf(project), ...project.projectAddr },
});

/** What is sent to save a project. The region stands beside the address. */
export function projectRequest({
  showMore: _,
  mapAddress,
  ...values
}: { mapAddress?: Partial<MapAddress> } & FormValues) {
  const address = mapAddress ?? {};
  return {
    ...values,
    ...divisionsOf(address),
    projectAddr: pick(address, ['lat', 'lng', 'address', 'addressTitle']),
    buildStart: values.buildStart ?? null,
    buildEnd: values.buildEnd ?? null,
  };
}
