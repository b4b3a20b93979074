import { api } from '@/api/api';
import { isRefusal } from '@/api/ApiError';
import { messageOf } from '@/api/messageOf';
import type { IdCardImages } from '@/form/attachments/idCardImages';

/** The two pictures of the legal person's card: how a form shows them, how they are kept, and how the server reads them. */
export const CARD_SIDES = {
  portrait: { name: '身份证人像面', shown: 'idCardFront', stored: 'idCardBack', sentAs: 'infoImgFileId' },
  emblem: { name: '身份证国徽面', shown: 'idCardBack', stored: 'idCardFront', sentAs: 'emblemImgFileId' },
} as const;

export type CardSide = keyof typeof CARD_SIDES;

const pictureIn = (side: CardSide, card: unknown) =>
  (card as IdCardImages | undefined)?.[CARD_SIDES[side].shown]?.[0]?.fileId;

const PROBLEMS = { running: '识别中，请稍后提交', refused: '识别失败，请重新上传' };

/** Has the server read each new picture. One that it can't read, or hasn't yet, may not be saved. */
export function cardReadings() {
  /** By the picture, so that a late answer says nothing about the one that has taken its place. */
  const unread = new Map<string, keyof typeof PROBLEMS | 'unanswered'>();

  /** Tells the user how it went. */
  async function send(side: CardSide, fileId: string): Promise<string> {
    const { name, sentAs } = CARD_SIDES[side];
    unread.set(fileId, 'running');
    try {
      await api.common.thirdpartyIDCard({ [sentAs]: fileId });
      unread.delete(fileId);
      return `${name}识别成功`;
    } catch (failure) {
      unread.set(fileId, isRefusal(failure) ? 'refused' : 'unanswered');
      return messageOf(failure);
    }
  }

  return {
    /** `held` tells what the form shows by now. */
    async read(side: CardSide, held: () => unknown): Promise<void> {
      const fileId = pictureIn(side, held());
      if (!fileId) return;
      const outcome = await send(side, fileId);
      if (pictureIn(side, held()) === fileId) $toast(outcome);
    },
    /** A rule of the field. What got no answer is asked again. */
    async check(side: CardSide, card: unknown): Promise<void> {
      const fileId = pictureIn(side, card) ?? '';
      const outcome = unread.get(fileId) === 'unanswered' ? await send(side, fileId) : '';
      const state = unread.get(fileId);
      if (state) throw new Error(state === 'unanswered' ? outcome : CARD_SIDES[side].name + PROBLEMS[state]);
    },
  };
}
