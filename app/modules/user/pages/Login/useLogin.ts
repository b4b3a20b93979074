import { delay } from 'es-toolkit';
import { useEffect, useReducer, useRef } from 'react';
import { api } from '@/api/api';
import { messageOf } from '@/modules/component/screen/runTask';
import { device } from '@/platform/device';
import { enter } from '@/services/start/session';
import { type TokenRecord, userStore } from '@/stores/userStore';
import type { ImageCaptchaHandle } from './ImageCaptchaInput';
import { codePending, emptyLogin, type Field, isMobile, loginReducer } from './loginForm';

const SMS_LOGIN = 'USER_SMS_LOGIN';
const WEB_TYPE = 'CRM_APP';

/** Keeps a quick success from flashing by; a failure is told at once. */
async function noQuickerThan700ms<T>(request: Promise<T>): Promise<T> {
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
  const requests = useRef(0);
  const { mobile, imageCode, captcha: smsCode } = state.form;

  const counting = state.countdown > 0;
  useEffect(() => {
    if (!counting) return;
    const timer = setInterval(() => dispatch({ type: 'tick' }), 1000);
    return () => clearInterval(timer);
  }, [counting]);

  const edit = (field: Field) => (text: string) => {
    if (field === 'mobile' && codePending(state)) void captcha.current?.getImageCode();
    dispatch({ type: 'edit', field, text });
  };

  const askCode = async () => {
    if (codePending(state)) return;
    const request = ++requests.current;
    dispatch({ type: 'askCode', request });
    const uuid = captcha.current?.getImageId();
    try {
      const imageCaptchaDTO = { captcha: imageCode, imageType: SMS_LOGIN, uuid };
      await noQuickerThan700ms(
        api.user.getCaptchaCode({ imageCaptchaDTO, mobile, smsType: SMS_LOGIN, webType: WEB_TYPE }),
      );
      dispatch({ type: 'codeSent', request });
    } catch (error) {
      void captcha.current?.getImageCode();
      dispatch({ type: 'codeFailed', request, message: messageOf(error) });
    }
  };

  const login = async () => {
    if (!userStore.hasReadAndAuthorize) {
      return $toast('请同意澜栖运营端《注册协议》及《隐私政策》');
    }
    dispatch({ type: 'login' });
    try {
      const body = { mobile, captcha: smsCode, log: await deviceLog(), webType: WEB_TYPE };
      const record = await noQuickerThan700ms(api.user.loginByCode<TokenRecord>(body));
      // The button stays busy until the home tabs open: the code is good for one login.
      await enter(record);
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

  return { state, captcha, edit, askCode, submit };
}
