import { http } from '@/api/fetchFactory';

/** What goes to the server from now on, the latest by the last part of its address. */
export function recordRequests(): Partial<Record<string, unknown>> {
  const sent: Partial<Record<string, unknown>> = {};
  http.interceptors.request.use(request => {
    sent[request.url?.split('/').at(-1) ?? ''] = request.data;
    return request;
  });
  return sent;
}
