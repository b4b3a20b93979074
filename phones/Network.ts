import { SERVER } from './buildBundles';
import type { Files } from './Files';
import type { Answers } from './nativeModules';

type Headers = Record<string, string> | [string, string][];

interface Part {
  fieldName: string;
  string?: string;
  uri?: string;
  name?: string;
}

interface Content {
  string?: string;
  formData?: Part[];
}

interface Query {
  method: string;
  url: string;
  headers: Headers;
  data: Content;
}

/** A phone's network connection. The local gateway answers in place of our servers. */
export class Network {
  /** The addresses of all requests. */
  readonly requestedUrls: string[] = [];
  private readonly pending = new Set<Promise<void>>();
  private delay: Promise<void> | undefined;
  private count = 0;

  constructor(
    private readonly gateway: string,
    private readonly files: Files,
    private readonly emit: (event: string, value: unknown) => void,
  ) {}

  /** False while a response is pending, unless `delayRequests` delays it on purpose. */
  get isIdle(): boolean {
    return this.pending.size === 0 || this.delay !== undefined;
  }

  /** Delays all new requests until `meanwhile` has finished. The phone's clock keeps running. */
  async delayRequests(meanwhile: () => Promise<void>): Promise<void> {
    let release = () => {};
    this.delay = new Promise(resolve => (release = resolve));
    await meanwhile();
    this.delay = undefined;
    release();
  }

  /** Resolves once all responses have arrived. */
  async waitForResponses(): Promise<void> {
    while (!this.isIdle) await Promise.all(this.pending);
  }

  fetch(url: string, init: RequestInit = {}): Promise<Response> {
    return fetch(url.replace(SERVER, this.gateway), init);
  }

  /** Registers work, such as a download, that the phone's clock has to wait for. */
  track(work: Promise<void>): void {
    this.pending.add(work);
    void work.finally(() => this.pending.delete(work));
  }

  /** React Native's requests. Android gets separate arguments. iOS gets one object, and assigns the request's id. */
  readonly answers: Answers = {
    'Networking.sendRequest': (...args: unknown[]) => {
      if (typeof args[0] === 'string') {
        const [method, url, id, headers, data] = args as [string, string, number, Headers, Content];
        return this.track(this.request(id, { method, url, headers, data }));
      }
      const [query, begin] = args as [Query, (id: number) => void];
      const id = ++this.count;
      begin(id);
      this.track(this.request(id, query));
    },
  };

  private async request(id: number, { method, url, headers, data }: Query): Promise<void> {
    this.requestedUrls.push(url);
    await this.delay;
    const body = data.formData ? this.formOf(data.formData) : data.string || undefined;
    const sent = new Headers(headers);
    // `fetch` sets this header itself, with the boundary between the form's parts.
    if (data.formData) sent.delete('content-type');
    const response = await this.fetch(url, { method, headers: sent, body }).catch(() => undefined);
    const text = await response?.text();
    if (response) {
      const answered = Object.fromEntries(response.headers);
      this.emit('didReceiveNetworkResponse', [id, response.status, answered, url]);
      this.emit('didReceiveNetworkData', [id, text]);
    }
    this.emit('didCompleteNetworkResponse', [id, response ? null : 'No connection', false]);
  }

  private formOf(parts: Part[]): FormData {
    const form = new FormData();
    for (const { fieldName, string = '', uri, name } of parts) {
      if (uri) form.append(fieldName, new Blob([this.files.read(uri)]), name);
      else form.append(fieldName, string);
    }
    return form;
  }
}
