import type { FieldRule } from '@/form/fields';

export const digits = (message: string): FieldRule => ({ type: 'digit', message });

export const atLeast = (length: number, message: string): FieldRule => ({
  pattern: new RegExp(`^.{${length},}$`),
  message,
});
