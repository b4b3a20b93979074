import { MINI_PROGRAM_TYPE, STATIC_PATH } from '@/config/env';
import { JOB_MINI_PROGRAM, SITE_URL } from '@/config/settings';
import type { MiniProgramShare } from '@/platform/wechat';

interface Job {
  id?: string | number;
  title?: string;
  description?: string;
}

/** The card that shows a job in a chat. */
export const jobShare = ({ id = '', title = '', description = '' }: Job): MiniProgramShare => ({
  title,
  description,
  userName: JOB_MINI_PROGRAM,
  webpageUrl: SITE_URL,
  thumbImageUrl: `${STATIC_PATH}/job.png`,
  path: `/package/jobDetails/index?workId=${encodeURIComponent(id)}`,
  miniProgramType: MINI_PROGRAM_TYPE,
});
