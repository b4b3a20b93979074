/** Like the record, but without optional fields: the compiler reports one that a function forgets to return. */
export type AllFields<Rec> = { [Field in keyof Required<Rec>]: Rec[Field] };
