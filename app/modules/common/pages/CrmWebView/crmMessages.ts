import { featureScreens } from '@/services/featureScreens';
import { userStore } from '@/stores/userStore';

/** The screen and the page that a message came through. */
export interface CrmHost {
  goBack: () => void;
  /** Calls a function of the page. */
  call: (name: string, value?: unknown) => void;
}

type Data = Record<string, unknown>;

interface HostResult {
  scene?: string;
}

const { addBusiness, viewBusiness } = userStore.Authority.customerBusiness;

/** Results after which the page shows its list anew. */
const LIST_SCENES = ['CustomerDetail', 'ClueDetail', 'ClueListCreate'];

/** Lets the opened screen report back to a page that asked for it. */
const reportTo = ({ call }: CrmHost, needResult: unknown) =>
  needResult === true && {
    onHostResult: (result: HostResult) =>
      LIST_SCENES.includes(result.scene ?? '')
        ? call('refreshList', { objectApiKey: 'opportunity' })
        : call('onReceiveHostResult', result),
  };

const actions: Partial<Record<string, (data: Data, host: CrmHost) => void>> = {
  createBusiness({ needResult, ...crmParams }, host) {
    if (!userStore.checkAuthority(addBusiness)) return $toast('当前用户无权限创建商机，请联系管理员。');
    $navigate('CreateBusiness', { crmParams: { ...crmParams, ...reportTo(host, needResult) } });
  },

  businessDetail({ businessId, businessTag }) {
    if (!userStore.checkAuthority(viewBusiness)) return $toast('当前用户无权限查看商机，请联系管理员。');
    $navigate('BusinessDetail', { id: businessId, type: businessTag === 1 ? 'business' : 'sublet' });
  },

  goBack: (_data, host) => host.goBack(),

  replace({ routeName = 'CrmWebView', needResult, ...params }, host) {
    const opens = featureScreens.open($replace, routeName, { ...params, ...reportTo(host, needResult) });
    if (!opens) $warn('[CRM] replace', routeName);
  },
};

/** Does what the CRM page asks for; it may not ask for more than this. */
export function handleCrmMessage(text: string, host: CrmHost): void {
  try {
    const { action, data } = JSON.parse(text) as { action: string; data: Data };
    if (Object.hasOwn(actions, action)) actions[action]?.(data, host);
  } catch (error) {
    $toast((error as Error).message);
  }
}
