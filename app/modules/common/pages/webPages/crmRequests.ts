import type { PageRequests } from '@/kit/webPages/answerPage';
import { featureScreens } from '@/services/featureScreens';
import type { OpenScreen } from '@/services/screens';
import { userStore } from '@/stores/userStore';

/** What a page's requests can do with the page and its screen. */
export interface CrmHost {
  /** The origin of the screen's page. */
  site: string;
  goBack: () => void;
  /** Replaces the screen that holds the page. */
  replace: OpenScreen;
  /** Calls a function of the page. */
  call: (name: string, value?: unknown) => void;
}

type Data = Record<string, unknown>;

interface HostResult {
  scene?: string;
}

const { addBusiness, viewBusiness } = userStore.Authority.customerBusiness;

/** Results after which the page reloads its list. */
const LIST_SCENES = ['CustomerDetail', 'ClueDetail', 'ClueListCreate'];

/** Lets the opened screen report back to a page that asked for it. */
const reportTo = ({ call }: CrmHost, needResult: unknown) =>
  needResult === true && {
    onHostResult: (result: HostResult) =>
      LIST_SCENES.includes(result.scene ?? '')
        ? call('refreshList', { objectApiKey: 'opportunity' })
        : call('onReceiveHostResult', result),
  };

/** The requests that pages of the external CRM service can send. */
export const crmRequests: PageRequests<CrmHost> = {
  createBusiness({ needResult, ...crmParams }: Data, host) {
    if (!userStore.checkAuthority(addBusiness)) return $toast('当前用户无权限创建商机，请联系管理员。');
    $navigate('CreateBusiness', { crmParams: { ...crmParams, ...reportTo(host, needResult) } });
  },

  businessDetail({ businessId, businessTag }: Data) {
    if (!userStore.checkAuthority(viewBusiness)) return $toast('当前用户无权限查看商机，请联系管理员。');
    $navigate('BusinessDetail', { id: String(businessId), type: businessTag === 1 ? 'business' : 'sublet' });
  },

  goBack: (_data, host) => host.goBack(),

  replace({ routeName = 'CrmWebView', needResult, ...params }: Data, host) {
    const { site } = host;
    featureScreens.open(host.replace, routeName, { ...params, ...reportTo(host, needResult) }, { site });
  },
};
