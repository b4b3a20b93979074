/*
 * Puts buttons on the page that open dialogs, so that their look and their answers can be tried by
 * hand. Dialogs are controlled in three ways here: an Opener passes visible and close to the
 * modals rendered inside it, SMSDialog is shown and hidden through a ref, and the others are
 * opened by a function call from a press. Where such a call is awaited, its answer ends up in a
 * toast.
 */
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import type { DialogHandle } from '@/app-components/Dialog';
import { SMSDialog } from '@/app-components/SMSDialog/SMSDialog';
import { ConfirmModal, type ConfirmModalProps } from '@/VyComponent/base/ConfirmModal';
import { VyButton } from '@/VyComponent/base/VyButton';
import { VyText } from '@/VyComponent/base/VyText';
import { CommonConfirmModal } from '@/kit/dialogs/CommonConfirmModal';
import { CommonModalBody } from '@/kit/dialogs/CommonModalBody';
import { pickSignMethod } from '@/modules/component/order/pickSignMethod';
import type { SignCheckResult } from '@/modules/component/order/signMethods';
import { askReason } from '@/kit/review/askReason';
import { ask } from '@/kit/screen/ask';
import { Opener } from '../Opener';
import { Sample } from '../Sample';

/**
 * The 长文 entry repeats this text 20 times to get a content far longer than a usual question.
 */
const TEXT = '若已联系商户，相关的商户进场通知单也将一并取消，确定取消吗？';

/**
 * Each key serves as the title of the opening button and as its React key. The props are spread
 * before visible, onCancel and onConfirm, so an entry cannot override the handlers that close its
 * dialog.
 */
const confirms: Record<string, ConfirmModalProps> = {
  两个按钮: { title: '取消进场申请', content: TEXT, cancelText: '再想想' },
  一个按钮: { title: '无需创建订单', content: TEXT, noCancel: true },
  提示: {
    title: '发起审批',
    content: '请确认是否发起审批流程',
    footerTips: '审批详情信息，可使用企业微信查看',
  },
  长文: { title: '长文', content: TEXT.repeat(20) },
  忙: { title: '发起审批', content: '请稍候', confirmLoading: true },
};

/**
 * The entries stand in for the result of a sign check: one allows both methods, the other only the
 * offline one and carries the message for the missing online method.
 */
const signChecks: Record<string, SignCheckResult> = {
  签约方式: { onlineSignCheck: true, offlineSignCheck: true },
  仅线下: { offlineSignCheck: true, onlineSignCheckMsg: '客户尚未实名认证，暂不支持线上签约' },
};

/**
 * The flag must agree with the button that calls this: false belongs to 两个按钮 and true to 一个按钮.
 */
const showBody = (isAlert: boolean) =>
  $showCommonModal({
    animationType: 'fade',
    renderContentView: () => (
      <CommonModalBody isAlert={isAlert} title="法务审批" msg="已确认审核结果，审核通过？" />
    ),
  });

/**
 * The const assertion keeps literal types such as 'bottom', from which slideIn derives its
 * parameter. Without it the values would widen to string and the check of the animation names
 * would be lost.
 */
const slides = { 下: 'bottom', 上: 'top', 左: 'left', 右: 'right', 展开: 'popover' } as const;

/**
 * The popover measures go along with each of the five animation types, so one call serves all the
 * buttons.
 */
const slideIn = (animationType: (typeof slides)[keyof typeof slides]) =>
  $showCommonModal({
    animationType,
    popoverTop: 100,
    popoverHeight: 160,
    renderContentView: () => <VyText style={styles.content}>{TEXT}</VyText>,
  });

function SmsSample() {
  const dialog = useRef<DialogHandle>(null);
  // The returned promise tells SMSDialog the outcome. The code 123456 hides the dialog and
  // resolves; a code such as 000000 does not hide it and rejects with an error whose message names
  // the accepted code.
  const confirm = (code: string) =>
    code === '123456'
      ? Promise.resolve(dialog.current?.hide())
      : Promise.reject(new Error('验证码错误，样例是123456'));
  return (
    <>
      <VyButton size="medium" theme="secondary" title="短信验证码" onPress={() => dialog.current?.show()} />
      <SMSDialog
        ref={dialog}
        phone="13800000001"
        onRequestCode={() => Promise.resolve()}
        onConfirm={confirm}
      />
    </>
  );
}

export const Dialogs = () => (
  <>
    <Sample name="ConfirmModal" row>
      {Object.entries(confirms).map(([name, props]) => (
        <Opener key={name} title={name}>
          {(visible, close) => (
            <ConfirmModal {...props} visible={visible} onCancel={close} onConfirm={close} />
          )}
        </Opener>
      ))}
    </Sample>
    <Sample name="ask" row>
      <VyButton
        size="medium"
        theme="secondary"
        title="提问"
        onPress={async () =>
          $toast((await ask({ title: '确认删除吗？', confirm: '删除' })) ? '删除' : '取消')
        }
      />
    </Sample>
    <Sample name="askReason" row>
      <VyButton
        size="medium"
        theme="secondary"
        title="驳回原因"
        onPress={async () => $toast((await askReason({ title: '驳回原因', confirm: '驳回' })) ?? '取消')}
      />
    </Sample>
    <Sample name="pickSignMethod" row>
      {Object.entries(signChecks).map(([name, data]) => (
        <VyButton
          key={name}
          size="medium"
          theme="secondary"
          title={name}
          onPress={async () => $toast(String(await pickSignMethod({ orderType: 'customer', data })))}
        />
      ))}
    </Sample>
    <Sample name="CommonModalBody" row>
      <VyButton size="medium" theme="secondary" title="两个按钮" onPress={() => showBody(false)} />
      <VyButton size="medium" theme="secondary" title="一个按钮" onPress={() => showBody(true)} />
    </Sample>
    <Sample name="SMSDialog" row>
      <SmsSample />
    </Sample>
    <Sample name="$showCommonModal" row>
      {Object.entries(slides).map(([name, type]) => (
        <VyButton key={name} size="list_btn" theme="link" title={name} onPress={() => slideIn(type)} />
      ))}
    </Sample>
    <Sample name="CommonConfirmModal" row>
      <Opener title="浅色背景">
        {(visible, close) => (
          <CommonConfirmModal
            visible={visible}
            title="温馨提示"
            message="请确保进场确认单中的起租时间、交付信息与纸质确认单中的信息一致。"
            cancelText="稍后"
            maskStyle={{ opacity: 0.2 }}
            onCancel={close}
            onOk={close}
            onClose={close}
          />
        )}
      </Opener>
    </Sample>
  </>
);

const styles = StyleSheet.create({
  content: { flex: 1, minWidth: 200, padding: 24, backgroundColor: 'white' },
});
