import { html, htmlPage } from './html';
import type { Page } from './pages';

type Clause = [heading: string, text: string];

const agreement =
  (title: string, clauses: Clause[]): Page =>
  () =>
    htmlPage(
      title,
      html`${clauses.map(
        ([heading, text]) =>
          html`<section>
            <h2>${heading}</h2>
            <p>${text}</p>
          </section>`,
      )}`,
    );

export const userProtocol = agreement('注册协议', [
  ['一、账号', '账号由运营方为在职员工开通，仅限本人使用。离职或转岗后，运营方将停用或调整账号权限。'],
  [
    '二、使用规范',
    '请如实填写客户、商户、设备和进退场信息，不得上传与业务无关的内容，不得向外泄露业务数据。',
  ],
  ['三、单据效力', '您在应用内提交、确认和审核的单据，与书面单据具有同等效力。'],
  ['四、服务变更', '系统维护或升级期间服务可能暂停，运营方将提前在应用内公告。'],
]);

export const privacyPolicy = agreement('隐私政策', [
  [
    '一、我们收集的信息',
    '手机号、设备型号与系统版本、操作日志；在您同意后，还包括位置信息和您主动上传的照片。',
  ],
  ['二、信息的用途', '用于登录验证、拜访与进退场记录、消息推送以及故障排查，不用于其他目的。'],
  ['三、信息的保存', '信息保存在运营方的服务器上，仅授权人员可以访问；超过保存期限后将被删除或匿名化。'],
  ['四、您的权利', '您可以在“设置”中查看授权，也可以联系管理员更正或删除个人信息。'],
]);

export const commissionRules = agreement('佣金规则', [
  ['一、适用对象', '凭邀请码注册的渠道用户，提供的线索成交后可获得佣金。'],
  ['二、计算方式', '佣金按订单首月租金的一定比例计算，以运营方审核结果为准。'],
  ['三、发放方式', '佣金每月线下打款至您绑定的本人银行卡。'],
  ['四、不予发放的情形', '线索无效、重复提交或账号被禁用的，不发放佣金。'],
]);
