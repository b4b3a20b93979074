import { OPERATOR } from './buildBundles';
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

/** The line between a phone and its gateway, which answers in the place of the operator's servers. */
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

  /** False while a reply is under way. */
  get isIdle(): boolean {
    return this.pending.size === 0 || this.delay !== undefined;
  }

  /** Requests wait for their replies until this is through. Time goes on. */
  async delayRequests(meanwhile: () => Promise<void>): Promise<void> {
    let release = () => {};
    this.delay = new Promise(resolve => (release = resolve));
    await meanwhile();
    this.delay = undefined;
    release();
  }

  /** Resolves once all replies have come. */
  async waitForResponses(): Promise<void> {
    while (!this.isIdle) await Promise.all(this.pending);
  }

  fetch(url: string, init: RequestInit = {}): Promise<Response> {
    return fetch(url.replace(OPERATOR, this.gateway), init);
  }

  /** Something that a phone does by itself and that its owner waits for. */
  track(work: Promise<void>): void {
    this.pending.add(work);
    void work.finally(() => this.pending.delete(work));
  }

  /** React Native's requests: Android gets what makes one up one by one, iOS gets a record, and numbers it. */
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
    // Only the sender of a form knows how its parts are told from each other.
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
