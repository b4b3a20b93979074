import { api } from '@/api/api';
import type { IdCardImages, IdCardSide } from '@/form/attachments/idCardImages';
import type { LookUp } from '@/form/fields';
import { objectionTo } from '../../enterprise/registry';

declare module '@/api/Calls' {
  interface Calls {
    /** Returns the text on an identity card. Fails if a picture is illegible. */
    'common.thirdpartyIDCard': (form: { infoImgFileId?: string; emblemImgFileId?: string }) => object;
  }
}

/** What the server calls the pictures of the two sides in this request. */
const SENT_AS = { idCardFront: 'infoImgFileId', idCardBack: 'emblemImgFileId' } as const;

/** Lets the server read each new picture of an identity card, then calls `onRead`, with the reason if it couldn't. */
export const cardReading = (side: IdCardSide, onRead: (objection?: string) => unknown): LookUp => ({
  load: async (pictures: IdCardImages | null) => {
    const fileId = pictures?.[side]?.[0]?.fileId;
    if (!fileId) return undefined;
    const objection = await objectionTo(api.common.thirdpartyIDCard({ [SENT_AS[side]]: fileId }));
    return () => onRead(objection);
  },
});
