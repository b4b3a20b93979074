import { api } from '@/api/api';
import type { FieldConfig } from '@/form/fieldTypes';

const inUse = () => api.common.getSubjectList({ subjectStatus: 'USE' });

/** The field for our company that signs, the only one that the user fills in. */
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

/** The company that was chosen before the form was opened, if it is still in use. Otherwise the user chooses one. */
export async function chosenSubject(id?: string) {
  if (!id) return undefined;
  const subjects = await inUse().catch(() => undefined);
  const found = subjects?.find(subject => subject.id === id);
  return found && { label: found.name, value: found.id };
}
