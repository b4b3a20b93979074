import { randomUUID } from 'node:crypto';
import { LOGIN_ELSEWHERE_CODE, LOGIN_EXPIRED_CODE } from '@/api/replyCodes';
import { refuse } from '../../refuse';
import type { User } from '../people/users';

const LIFETIME_SECONDS = 7 * 24 * 3600;

interface Login {
  user: User;
  expiresAt: number;
  displaced: boolean;
}

/** The logins of all users. Each user has only one: signing in elsewhere ends the previous one. */
export class Logins {
  private byAuthorization = new Map<string, Login>();

  open(user: User) {
    for (const login of this.of(user.id)) login.displaced = true;
    const token = randomUUID();
    this.byAuthorization.set(`Bearer ${token}`, {
      user,
      expiresAt: Date.now() + LIFETIME_SECONDS * 1000,
      displaced: false,
    });
    return {
      access_token: token,
      token_type: 'Bearer',
      refresh_token: randomUUID(),
      expires_in: LIFETIME_SECONDS,
    };
  }

  /** The user who sent the request. Refuses a login that is unknown, has expired or was replaced by another one. */
  userOf(authorization: string): User {
    const login = this.byAuthorization.get(authorization);
    if (login?.displaced) refuse('您的账号已在其他地方登录。', LOGIN_ELSEWHERE_CODE);
    if (!login || login.expiresAt <= Date.now()) refuse('登陆失效，请重新登录！', LOGIN_EXPIRED_CODE);
    return login.user;
  }

  close(authorization: string): void {
    this.byAuthorization.delete(authorization);
  }

  expire(userId: string): void {
    for (const login of this.of(userId)) login.expiresAt = 0;
  }

  private of(userId: string): Login[] {
    return [...this.byAuthorization.values()].filter(({ user }) => user.id === userId);
  }
}
