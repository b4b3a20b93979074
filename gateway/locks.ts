import { refuse } from './refuse';

/** Fields that can't be edited once `isFixed` returns true, and the error text for trying it. */
export type Lock<Rec, Form> = [
  isFixed: (record: Rec) => boolean,
  fields: (keyof Form & keyof Rec)[],
  desc: string,
];

/** Refuses an edit that changes locked fields. A locked field that is still empty may be filled in. */
export function refuseLockedChanges<Rec, Form>(locks: Lock<Rec, Form>[], record: Rec, form: Form): void {
  for (const [isFixed, fields, desc] of locks) {
    const isChanged = (field: keyof Form & keyof Rec) =>
      record[field] && (form[field] as unknown) !== record[field];
    if (isFixed(record) && fields.some(isChanged)) refuse(desc);
  }
}
