import { api } from '@/api/api';
import type { IdCardImages, IdCardSide } from '@/form/attachments/idCardImages';
import type { LookUp } from '@/form/fields';
import { objectionTo } from '../../enterprise/registry';

declare module '@/api/Calls' {
  interface Calls {
    /** Answers with what it reads, and refuses a picture that it can't read. */
    'common.thirdpartyIDCard': (form: { infoImgFileId?: string; emblemImgFileId?: string }) => object;
  }
}

/** The names that the server reads the sides of an identity card by. */
const SENT_AS = { idCardFront: 'infoImgFileId', idCardBack: 'emblemImgFileId' } as const;

/** Has the server read each new picture of an identity card, and says what follows: why it couldn't, if so. */
export const cardReading = (side: IdCardSide, onRead: (objection?: string) => unknown): LookUp => ({
  load: async (pictures: IdCardImages | null) => {
    const fileId = pictures?.[side]?.[0]?.fileId;
    if (!fileId) return undefined;
    const objection = await objectionTo(api.common.thirdpartyIDCard({ [SENT_AS[side]]: fileId }));
    return () => onRead(objection);
  },
});
