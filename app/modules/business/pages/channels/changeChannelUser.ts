import { submitDecision } from '@/kit/review/submitDecision';

/** Changes something about a partner. The server answers false where it has not. */
export const changeChannelUser = (userId: string, send: () => Promise<boolean>, done: string) =>
  submitDecision(
    userId,
    async () => {
      if (!(await send())) throw new Error('服务器开小差~！');
    },
    done,
  );
