/** The codes of refusals that the app handles, besides showing their text. */
export const LOGIN_EXPIRED_CODE = 4001;
export const LOGIN_ELSEWHERE_CODE = 4002;
/** The text says what the user can do about it. */
export const PROMPT_RESULT_CODE = 10001;
