import { StyleSheet, View } from 'react-native';
import { api } from '@/api/api';
import { share } from '@/services/phone/share';
import { hidePhoneNumberDigits } from '@/services/formats';
import { px2dp } from '@/VyComponent/base/metrics';
import { color, FontSize } from '@/VyComponent/base/theme';
import { VyButton } from '@/VyComponent/base/VyButton';
import { VyText } from '@/VyComponent/base/VyText';
import { TipBar } from '@/kit/display/TipBar';
import { BottomActionBar } from '@/kit/screen/BottomActionBar';
import { loadForNextStep } from '@/kit/screen/loadForNextStep';
import { runTask } from '@/kit/screen/runTask';
import { type PickedFooter, pickOne } from '@/kit/choosing/pickOne';
import type { AuthorizedSigner } from './AuthorizedSigner';

interface Reminder {
  /** The order whose signers are offered. */
  query: { customerOrderId: string; hideType?: number };
  /** What the signer has to do. */
  act: keyof typeof ACTS;
  /** The title of the link when it is shared. */
  linkTitle?: string;
  /** Loads the address of the page on which the signer does it. */
  getLink: (signer: AuthorizedSigner) => Promise<string>;
  sendMessage: Way;
  /** Lets the signer confirm on the spot, with the code from a text message. */
  confirmByCode?: Way | false;
  /** How many devices the code confirms. */
  deviceCount?: number;
  /** Keeps the sheet open after the link was shared, so that a message can follow. */
  staysOpen?: boolean;
}

const ACTS = {
  确认: {
    title: '请选择授权签字人',
    sent: '短信已发送！',
    /** The field with the id of a signer. */
    idKey: 'firstContactsId',
    phone: (number?: string) => number ?? '',
    /** Signers without a phone number can't be chosen. */
    needsPhone: true,
  },
  签署: {
    title: '选择授权签字人',
    sent: '短信已发送',
    idKey: 'contactId',
    phone: hidePhoneNumberDigits,
    needsPhone: false,
  },
} as const;

/** The signer chosen last for each order, who is selected again the next time. */
const chosenLast = new Map<string, string>();

type Way = (signer: AuthorizedSigner) => Promise<unknown>;
type Reminding = () => Promise<unknown>;

/** Lets the user pick a signer of the customer, and sends them a link or a message. */
export async function remindSigner({
  query,
  act,
  linkTitle = `${act}链接`,
  getLink,
  sendMessage,
  confirmByCode,
  deviceCount = 1,
  staysOpen,
}: Reminder) {
  const { title, sent, idKey, phone, needsPhone } = ACTS[act];
  /** Why a signer can't sign remotely. */
  const disabledReason = ({ authorizerIdNumber, firstContactsPhone }: AuthorizedSigner) =>
    (!authorizerIdNumber && '无身份证信息') || (needsPhone && !firstContactsPhone && '无联系电话');
  const rememberChoice = (signer: AuthorizedSigner) => chosenLast.set(query.customerOrderId, signer[idKey]);
  const shareLink = async (signer: AuthorizedSigner) => {
    const link = await loadForNextStep(async () => {
      const found = await getLink(signer);
      // Without an address, the app's own one would be shared.
      if (!found) throw new Error(`${act}链接获取失败，请重试`);
      return found;
    });
    if (link) await share(linkTitle, link);
  };
  const notify = (signer: AuthorizedSigner) =>
    runTask(async () => {
      await sendMessage(signer);
      $toast(sent);
    });

  const Footer: PickedFooter<AuthorizedSigner, Reminding> = ({ chosen, answer }) => {
    const handlerFor =
      (way: Way, stays = false) =>
      () => {
        if (!chosen) return;
        rememberChoice(chosen);
        return stays ? way(chosen) : answer(() => way(chosen));
      };
    return (
      <>
        {confirmByCode && (
          <VyButton
            theme="link"
            size="list_btn"
            title={deviceCount > 1 ? `验证码确认全部 ${deviceCount} 台` : '验证码确认'}
            disabled={!chosen}
            disabledBackgroundColor="transparent"
            disabledTextColor="#cccccc"
            onPress={handlerFor(confirmByCode)}
          />
        )}
        <BottomActionBar
          size="modal_btn"
          subTitle={
            <View style={styles.share}>
              <VyText
                selectable={false}
                style={[styles.shareTitle, !chosen && styles.off]}
              >{`分享${act}链接`}</VyText>
              <VyText selectable={false} style={[styles.shareNote, !chosen && styles.off]}>
                需分享给指定授权签字人
              </VyText>
            </View>
          }
          subDisabled={!chosen}
          subOnPress={handlerFor(shareLink, staysOpen)}
          title="发送短信通知"
          disabled={!chosen?.firstContactsPhone}
          onPress={handlerFor(notify)}
        />
      </>
    );
  };

  const remind = await pickOne<AuthorizedSigner, Reminding>({
    title,
    note: (
      <TipBar
        iconName="icon_tip"
        style={styles.tip}
        text={
          <VyText style={styles.tipText}>
            请指定客户授权签字人，再分享链接或发送短信；只能指定有身份证信息的授权签字人。
          </VyText>
        }
      />
    ),
    load: api.enter.firstContract,
    query,
    idKey,
    emptyLabel: '订单暂无授权签字人！',
    nameOf: ({ firstContactsName, firstContactsPhone }) =>
      [firstContactsName, phone(firstContactsPhone)].filter(Boolean).join('\u00A0'),
    disabledReason,
    initialChoice: signers => {
      const able = signers.filter(signer => !disabledReason(signer));
      return able.find(signer => signer[idKey] === chosenLast.get(query.customerOrderId)) ?? able[0];
    },
    onChoose: rememberChoice,
    Footer,
  });
  await remind?.();
}

const styles = StyleSheet.create({
  tip: { marginTop: px2dp(12), backgroundColor: '#FAE9E6' },
  tipText: { fontSize: FontSize.fs_12, lineHeight: px2dp(18) },
  share: { alignItems: 'center' },
  shareTitle: { color: color.red, fontSize: FontSize.fs_16, fontWeight: 'bold' },
  shareNote: { color: color.red, fontSize: FontSize.fs_10 },
  off: { color: color.white },
});
