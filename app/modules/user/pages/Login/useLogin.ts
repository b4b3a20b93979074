import { delay } from 'es-toolkit';
import { useReducer, useRef, useState } from 'react';
import { api } from '@/api/api';
import { messageOf } from '@/api/messageOf';
import { device } from '@/platform/device';
import { latest } from '@/services/latest';
import { startSession } from '@/services/start/session';
import { type TokenRecord, userStore } from '@/stores/userStore';
import { useCountdown } from '@/VyComponent/base/useCountdown';
import type { ImageCaptchaHandle } from './ImageCaptchaInput';
import { emptyLogin, type LoginField, isMobile, loginReducer } from './loginForm';

declare module '@/api/Calls' {
  interface Calls {
    'user.getCaptchaCode': (form: {
      mobile: string;
      smsType?: string;
      webType?: string;
      imageCaptchaDTO: { captcha: string; imageType?: string; uuid?: string };
    }) => void;
  }
}

const SMS_LOGIN = 'USER_SMS_LOGIN';
const WEB_TYPE = 'CRM_APP';
/** Seconds until another code can be requested. */
const SECONDS = 60;

/** Shows the loading state long enough not to flash. Failures are reported at once. */
async function atLeast700ms<T>(request: Promise<T>): Promise<T> {
  const [result] = await Promise.all([request, delay(700)]);
  return result;
}

async function deviceLog() {
  const { appName, appVersion, model, systemName, id } = device;
  return {
    appName,
    appVersion,
    deviceModel: model,
    phoneSerialNum: await id(),
    phoneSystem: systemName,
  };
}

export function useLogin() {
  const [state, dispatch] = useReducer(loginReducer, emptyLogin);
  const captcha = useRef<ImageCaptchaHandle>(null);
  const { countdown, startTimeout } = useCountdown();
  const [begin] = useState(latest);
  /** A code works only once, so its token is kept for the next try if loading the user fails. */
  const given = useRef<TokenRecord>(undefined);
  const { mobile, imageCode, captcha: smsCode } = state.form;

  /** A request is running, or a code was sent less than a minute ago. */
  const pending = state.loading || countdown > 0;

  const edit = (field: LoginField) => (text: string) => {
    // A surplus digit is ignored, which leaves the number, and the code for it, as they were.
    const isChanged = text !== state.form[field];
    if (field === 'mobile' && isChanged && pending) {
      void captcha.current?.getImageCode();
      begin();
      startTimeout(0);
      dispatch({ type: 'restart' });
    }
    if (isChanged) given.current = undefined;
    dispatch({ type: 'edit', field, text });
  };

  const askCode = async () => {
    if (pending) return;
    const isNewest = begin();
    dispatch({ type: 'askCode' });
    const uuid = captcha.current?.getImageId();
    try {
      const imageCaptchaDTO = { captcha: imageCode, imageType: SMS_LOGIN, uuid };
      await atLeast700ms(
        api.user.getCaptchaCode({ imageCaptchaDTO, mobile, smsType: SMS_LOGIN, webType: WEB_TYPE }),
      );
      if (!isNewest()) return dispatch({ type: 'codeTooLate' });
      startTimeout(SECONDS);
      dispatch({ type: 'codeSent' });
    } catch (error) {
      void captcha.current?.getImageCode();
      dispatch(isNewest() ? { type: 'codeFailed', message: messageOf(error) } : { type: 'codeTooLate' });
    }
  };

  const login = async () => {
    if (!userStore.hasReadAndAuthorize) {
      return $toast('请同意澜栖运营端《注册协议》及《隐私政策》');
    }
    dispatch({ type: 'login' });
    try {
      const body = { mobile, captcha: smsCode, log: await deviceLog(), webType: WEB_TYPE };
      const send = () => atLeast700ms(api.user.loginByCode(body));
      const record = given.current ?? (await send());
      if (!record?.access_token) throw new Error('网络连接错误！');
      given.current = record;
      // The button stays busy until the home tabs open.
      await startSession(record);
      dispatch({ type: 'loggedIn' });
    } catch (error) {
      dispatch({ type: 'loginFailed', message: messageOf(error) });
    }
  };

  const submit = () => {
    if (state.codeSent) return login();
    if (isMobile(mobile)) return askCode();
    dispatch({ type: 'refuse', field: 'mobile', message: '请输入正确手机号码!' });
  };

  return { state, countdown, captcha, edit, askCode, submit };
}
