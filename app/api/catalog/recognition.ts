import { post } from '../endpoint';

/** Business-licence recognition. */
export const recognition = {
  license: post('/server/v1/common/recognition/thirdparty/license'),
};
