import { submitDecision } from '@/kit/review/submitDecision';

/** Sends a change to a partner's record. If the server returns false, it hasn't made the change. */
export const changeChannelUser = (userId: string, send: () => Promise<boolean>, done: string) =>
  submitDecision(
    userId,
    async () => {
      if (!(await send())) throw new Error('服务器开小差~！');
    },
    done,
  );
