declare module '@/api/Calls' {
  interface Calls {
    'common.getSubjectList': (query?: { subjectStatus?: string }) => PlatformSubject[];
  }
}

/** One of our companies. */
export interface PlatformSubject {
  id: string;
  name: string;
  /** "USE", or "STOP" if it makes no more contracts. */
  subjectStatus?: string;
  taxpayerQualificationType?: string;
}
