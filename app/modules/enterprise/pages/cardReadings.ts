import { api } from '@/api/api';
import type { IdCardImages } from '@/form/attachments/idCardImages';
import { messageOf } from '@/modules/component/screen/runTask';

/** The two pictures of the legal person's card: how a form shows them, how they are kept, and how the server reads them. */
export const CARD_SIDES = {
  portrait: { name: '身份证人像面', shown: 'idCardFront', stored: 'idCardBack', sentAs: 'infoImgFileId' },
  emblem: { name: '身份证国徽面', shown: 'idCardBack', stored: 'idCardFront', sentAs: 'emblemImgFileId' },
} as const;

export type CardSide = keyof typeof CARD_SIDES;

const pictureIn = (side: CardSide, card: unknown) =>
  (card as IdCardImages | undefined)?.[CARD_SIDES[side].shown]?.[0]?.fileId;

/** Has the server read each new picture. One that it can't read, or hasn't yet, may not be saved. */
export function cardReadings() {
  /** By the picture, so that a late answer says nothing about the one that has taken its place. */
  const unread = new Map<string, 'running' | 'failed'>();
  const problems = { running: '识别中，请稍后提交', failed: '识别失败，请重新上传' };

  return {
    /** `held` tells what the form shows by now. */
    async read(side: CardSide, held: () => unknown): Promise<void> {
      const { name, sentAs } = CARD_SIDES[side];
      const fileId = pictureIn(side, held());
      if (!fileId) return;
      unread.set(fileId, 'running');
      let outcome = `${name}识别成功`;
      try {
        await api.common.thirdpartyIDCard({ [sentAs]: fileId });
        unread.delete(fileId);
      } catch (failure) {
        unread.set(fileId, 'failed');
        outcome = messageOf(failure);
      }
      if (pictureIn(side, held()) === fileId) $toast(outcome);
    },
    /** A rule of the field. */
    check(side: CardSide, card: unknown): void {
      const state = unread.get(pictureIn(side, card) ?? '');
      if (state) throw new Error(CARD_SIDES[side].name + problems[state]);
    },
  };
}
