export interface LostLogin {
  /** The login that the server refused, as the request carried it. */
  authorization: string;
  elsewhere: boolean;
  desc?: string;
}

interface RequestAuth {
  /** The value of the `Authorization` header; empty while nobody is signed in. */
  authorization: () => string;
  /** Called when the server no longer accepts the login. */
  onLoginLost: (login: LostLogin) => void;
}

/**
 * What requests need to know about the login. The session sets it when the app starts: if requests imported the stores,
 * which call the server, the imports would be circular.
 */
export const requestAuth: RequestAuth = {
  authorization: () => '',
  onLoginLost: () => undefined,
};
