export interface LostLogin {
  /** The login that the server refused, as the request carried it. */
  authorization: string;
  elsewhere: boolean;
  desc?: string;
}

/**
 * What requests need of the login. The session fills it in when the app starts, so that the request
 * layer knows no store and the stores can call the server.
 */
export const loginOfRequests = {
  authorization: (): string => '',
  lost: (_login: LostLogin): void => undefined,
};
