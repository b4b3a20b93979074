import { featureScreens } from '@/services/featureScreens';
import type { OpenScreen } from '@/services/screens';
import type { PageRequests } from './answerPage';
import type { H5Page } from './H5Page';
import { sharedRequests } from './sharedRequests';

interface Opening {
  routeName?: string;
  /** The page wants to be told what the user chooses on that screen. */
  needAddOnSelectChangeIntoParams?: boolean;
  [param: string]: unknown;
}

/** Opens a screen that can report back to the page. */
function open(openScreen: OpenScreen, opening: Opening, { post }: H5Page): void {
  const { routeName = 'MobileWebView', needAddOnSelectChangeIntoParams, ...params } = opening;
  const callbacks = {
    onCallback: (...values: unknown[]) => post('goBackCallback', values),
    ...(needAddOnSelectChangeIntoParams && {
      onSelectChange: (value: unknown) => post('dataSelectChange', value),
    }),
  };
  featureScreens.open(openScreen, routeName, { ...params, ...callbacks }, { withFiles: true });
}

/** The requests that pages in an `H5WebContainer` can send. */
export const containerRequests: PageRequests<H5Page> = {
  ...sharedRequests,
  push: (opening: Opening, page) => open($push, opening, page),
  replace: (opening: Opening, page) => open(page.replace, opening, page),
  goBack: (_data, { pop }) => pop(1),
  pop: (count: unknown, { pop }) => pop(typeof count === 'number' ? count : 1),
};
