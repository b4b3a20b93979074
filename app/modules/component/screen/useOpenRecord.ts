import { createContext, useContext } from 'react';

export const OpenRecord = createContext<object>({});

/** The record of the detail screen around a page or card; empty until it has loaded. */
export const useOpenRecord = <Rec extends object>(): Partial<Rec> => useContext(OpenRecord);
