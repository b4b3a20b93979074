import type { AnyField } from './fields';

/** What a picker submits of the option it shows: its value, or all of it when the field asks for that. */
export function submittedOption(shown: unknown, { returnType }: AnyField): unknown {
  if (returnType === 'object') return shown;
  if (typeof shown === 'object' && shown !== null) return 'value' in shown ? shown.value : undefined;
  return shown === null || shown === '' ? undefined : shown;
}
