export interface LostLogin {
  /** The login that the server refused, as the request carried it. */
  authorization: string;
  elsewhere: boolean;
  desc?: string;
}

interface RequestAuth {
  /** What the next request carries; empty while nobody is signed in. */
  authorization: () => string;
  /** The server no longer accepts the login. */
  onLoginLost: (login: LostLogin) => void;
}

/**
 * What requests need of the login. The session fills it in when the app starts, so that the request
 * layer knows no store and the stores can call the server.
 */
export const requestAuth: RequestAuth = {
  authorization: () => '',
  onLoginLost: () => undefined,
};
