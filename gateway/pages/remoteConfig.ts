import { createHash } from 'node:crypto';
import type { Page } from './pages';

interface ConfigRequest {
  configs: { namespace: string; group: string; dataId: string }[];
  hash: string;
}

/** The configurations by data id. `env` names the environment that the app runs in. */
const contents: Record<string, object> = { env: { env: 'prod' } };

/** The app sorts the keys before it computes a digest, so objects in this file list theirs alphabetically. */
const digest = (content: unknown) => createHash('md5').update(JSON.stringify(content)).digest('hex');

export const remoteConfig: Page = ({ request }) => {
  const { configs, hash } = request.body as ConfigRequest;
  const asked = configs.map(({ namespace, group, dataId }) => ({ dataId, group, namespace }));
  if (hash !== digest(asked)) return { status: 200, body: { success: false, desc: '配置请求校验失败' } };

  const found = asked
    .filter(({ dataId }) => contents[dataId])
    .map(item => {
      const content = { config: contents[item.dataId], extra: [] };
      return { ...item, config: { ...content, hash: digest(content) } };
    });
  return { status: 200, body: { success: true, data: { configs: found } } };
};
