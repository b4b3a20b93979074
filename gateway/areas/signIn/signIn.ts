import { area } from '../../Area';
import { captchaPicture } from './captchaPicture';
import { findUser, users } from '../people/users';
import { roles } from '../people/roles';
import { refuse, requireFields, requireMobile } from '../../refuse';
import { consumeSmsCode } from './consumeSmsCode';

const CAPTCHA = '2468';

export const signIn = area({
  title: '登录',
  handlers: {
    'user.getImageCode': ({ model }, query) => {
      requireFields(query, { uuid: '验证码编号' });
      model.captchas.add(query.uuid);
      return captchaPicture(CAPTCHA);
    },

    'user.getCaptchaCode': ({ model }, request) => {
      requireFields(request, { mobile: '手机号', imageCaptchaDTO: '图形验证码' });
      const { captcha, uuid } = request.imageCaptchaDTO;
      if (captcha !== CAPTCHA || !model.captchas.has(uuid ?? '')) refuse('图形验证码错误');
      model.smsRecipients.add(findUser({ mobile: request.mobile }).mobile);
    },

    // Sends a code to people outside the app, who use it to confirm something.
    'user.sendSmsCaptchaOnlyThird': ({ model }, request) => {
      requireFields(request, { mobile: '手机号' });
      requireMobile(request.mobile, '手机号');
      model.smsRecipients.add(request.mobile);
    },

    'user.loginByCode': ({ model }, form) => {
      requireFields(form, { mobile: '手机号', captcha: '验证码' });
      const user = findUser({ mobile: form.mobile });
      consumeSmsCode(model, user.mobile, form.captcha);
      return model.logins.open(user);
    },

    'user.logout': ({ model, authorization }) => model.logins.close(authorization),

    'user.getAuthorityList': ({ user }) => user.codes,

    'user.getUserInfo': ({ user }) => ({
      id: user.id,
      realName: user.realName,
      mobile: user.mobile,
      deptName: user.deptName,
      roleList: user.roles.map(code => ({ code, name: roles[code].name })),
    }),
  },
  outside: [
    {
      label: '让登录过期',
      choices: () => users.map(({ id, realName, mobile }) => ({ value: id, label: `${realName} ${mobile}` })),
      run: (model, userId) => model.logins.expire(userId),
    },
  ],
});
