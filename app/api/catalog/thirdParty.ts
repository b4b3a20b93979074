import { post } from '../endpoint';

/** Dictionary of the "/third-party/v1/" service. */
export const thirdParty = {
  dictList: post('/third-party/v1/api/dict/dict/list'),
};
