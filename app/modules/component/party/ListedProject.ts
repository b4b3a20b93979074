import type { PagedResult, PagedQuery } from '@/api/Calls';
import type { Divisions } from '@/services/places/divisions';
import type { LetterGroup, LetterQuery } from '@/kit/choosing/LetterGroup';

declare module '@/api/Calls' {
  interface Calls {
    'project.groupList': (query: LetterQuery) => LetterGroup<Omit<ListedProject, 'existRela'>>[];
    'project.pageForVisitSelect': (query: ChoiceQuery) => PagedResult<ListedProject>;
  }
}

interface ChoiceQuery extends PagedQuery {
  condition?: string;
  /** Each of these two narrows the list down to projects that the user has created or the customer takes part in. */
  onlyMe?: boolean;
  onlyRelaAndMe?: boolean;
  customerId?: string;
}

/** A building site in the lists that forms offer to choose from. */
export interface ListedProject extends Divisions {
  id: string;
  projectName: string;
  projectCode?: string;
  projectCreator?: string;
  projectAddr?: { address?: string };
  /** The customer in question takes part in the project. */
  existRela?: boolean;
}
