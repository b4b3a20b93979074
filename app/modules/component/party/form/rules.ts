import type { FieldRule } from '@/form/fields';

export const digitsOnly = (message: string): FieldRule => ({ type: 'digit', message });

export const minLength = (length: number, message: string): FieldRule => ({
  pattern: new RegExp(`^.{${length},}$`),
  message,
});
