import { api } from '@/api/api';
import type { FieldConfig } from '@/form/fieldTypes';

const inUse = () => api.common.getSubjectList({ subjectStatus: 'USE' });

/** Which of the operator's companies signs: the one thing that is chosen. */
export const subjectField = {
  title: '签约主体',
  valueType: 'picker',
  load: inUse,
  itemKey: 'name',
  itemValue: 'id',
  required: true,
  allowClear: false,
  numberOfLines: 2,
} satisfies FieldConfig;

/** The one that was settled on beforehand, if it still makes contracts. Otherwise the user chooses. */
export async function chosenSubject(id?: string) {
  if (!id) return undefined;
  const subjects = await inUse().catch(() => undefined);
  const found = subjects?.find(subject => subject.id === id);
  return found && { label: found.name, value: found.id };
}
