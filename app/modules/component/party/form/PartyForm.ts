import { createContext, useContext } from 'react';
import type { FormValues } from '@/form/fields';
import type { FormHandle } from '@/form/HeldValues';

/** The pages of the form of a customer or merchant. */
export type PartySection = 'base' | 'collection' | 'invoice' | 'enterprise' | 'business';

export type PartyValues = { [Section in PartySection]?: FormValues };

export interface PartyFormPage {
  form: FormHandle;
  show: () => void;
}

/** What the pages know of each other: each fills in fields of the others, and locks its own by the stored record. */
export interface PartyForm<Rec extends object> {
  /** The stored record; empty for a new party and until it has loaded. */
  record: Partial<Rec>;
  isEditing: boolean;
  /** A person, not an enterprise. */
  personal: boolean;
  /** A page hands in its form, and how to bring it to the front. */
  bind: (section: PartySection, page: PartyFormPage | null) => void;
  /** Puts values into the fields of a page; one that is not there takes none. */
  fill: (section: PartySection, values: FormValues) => void;
  valuesOf: (section: PartySection) => FormValues;
}

export const PartyFormContext = createContext<PartyForm<object> | null>(null);

export function usePartyForm<Rec extends object>(): PartyForm<Rec> {
  const form = useContext(PartyFormContext);
  if (!form) throw new Error('A page of a party form stands outside of one.');
  return form;
}
