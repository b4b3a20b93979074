import axios from 'axios';
import { isEqual, trimEnd } from 'es-toolkit';
import { md5 } from 'js-md5';
import { configEnvMap, env } from '@/config/env';
import { device } from '@/platform/device';
import { StorageUtil } from '../phone/StorageUtil';

interface ConfigRequestItem {
  namespace: string;
  group: string;
  dataId: string;
}

type Values = Record<string, unknown>;

interface ConfigContent {
  config?: Values;
  /** Values for specific versions of the app. */
  extra?: (Values & { versionName?: string })[];
  hash?: string;
}

interface ConfigEntry extends ConfigRequestItem {
  config?: ConfigContent;
}

interface Received {
  configs?: ConfigEntry[];
}

const DEFAULT_LIST: ConfigRequestItem[] = [{ namespace: 'CRM_APP', group: 'DEFAULT_GROUP', dataId: 'env' }];
const STORED = 'apollo_config';

/** The splash screen waits for this request, so its timeout is short. */
const SETTINGS = {
  timeout: 1000,
  headers: { Accept: '*/*', 'Accept-Language': 'zh-CN,zh-TW;q=0.9,zh;q=0.8,en;q=0.7,en-US;q=0.6' },
};

const sorted = (record: object) =>
  Object.fromEntries(Object.entries(record).sort(([a], [b]) => (a < b ? -1 : Number(a > b))));

const digest = (value: unknown) => md5(JSON.stringify(value));

/** The client of our configuration service, which chooses the environment for this version of the app. */
class RemoteConfigClient {
  private configData: Record<string, ConfigEntry> = {};

  getRequestHash(list?: ConfigRequestItem[]): string | undefined {
    return list && digest(list.map(sorted));
  }

  /** Whether the content is complete, and wasn't modified in transit. */
  checkConfigCompleted(content?: ConfigContent): boolean {
    if (!content?.config || !content.hash) return false;
    const { config, extra, hash } = content;
    return digest({ config: sorted(config), extra: extra?.map(sorted) }) === hash;
  }

  /** Returns the received entries that were requested and are complete. The status is 1 if none is missing. */
  formatConfig(list: ConfigRequestItem[] = [], received: ConfigEntry[] = []) {
    const config: Record<string, ConfigEntry> = {};
    try {
      for (const entry of received) {
        const { namespace, group, dataId, config: content } = entry;
        const asked = list.some(item => isEqual(item, { namespace, group, dataId }));
        if (asked && this.checkConfigCompleted(content)) config[dataId] = entry;
      }
    } catch (error) {
      $warn('转换配置结构错误：', error);
    }
    return { config, status: Object.keys(config).length === list.length ? 1 : 0 };
  }

  mergeConfig(entries: Record<string, ConfigEntry>): void {
    Object.assign(this.configData, entries);
  }

  getConfigItem(dataId: string): ConfigEntry | undefined {
    return this.configData[dataId];
  }

  async loadConfig(callback?: () => void, list = DEFAULT_LIST): Promise<void> {
    if (env !== 'prod') return;
    try {
      const { status, data } = await this.request(list);
      const isAccepted = status === 200 && data.success && this.apply(list, data.data);
      if (isAccepted) StorageUtil.setItem(STORED, data.data);
    } catch (error) {
      $warn('获取配置错误：', error instanceof Error ? error.message : error);
      this.apply(list, await StorageUtil.getItem<Received>(STORED).catch(() => undefined));
    }
    callback?.();
  }

  /** The environment for the installed version, otherwise the one for all versions, otherwise the built-in one. */
  getEnv(callback?: (name: string) => void): string {
    const content = this.getConfigItem('env')?.config;
    const own = content?.extra?.find(item => item.versionName === device.appVersion);
    const name = (own ?? content?.config)?.env;
    const result = typeof name === 'string' && name ? name : env;
    callback?.(result);
    return result;
  }

  /** Applies a configuration if it's complete. Returns whether it is. */
  private apply(list: ConfigRequestItem[], received?: Received): boolean {
    const { config, status } = this.formatConfig(list, received?.configs);
    if (status === 1) this.mergeConfig(config);
    return status === 1;
  }

  /** Bypasses the request layer, as this is sent before any login, and always to the production gateway. */
  private request(list: ConfigRequestItem[]) {
    const url = `${trimEnd(configEnvMap.prod.BASE_URL, '/')}/config/v1/app/config/getConfig`;
    const body = { timestamp: Date.now(), configs: list, hash: this.getRequestHash(list) };
    return axios.post<{ success?: boolean; data?: Received }>(url, body, SETTINGS);
  }
}

export const RemoteConfig = new RemoteConfigClient();
