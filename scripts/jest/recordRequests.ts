import { http } from '@/api/fetchFactory';

/** Records the latest payload that is sent to each endpoint from now on, by the last part of the endpoint's address. */
export function recordRequests(): Partial<Record<string, unknown>> {
  const sent: Partial<Record<string, unknown>> = {};
  http.interceptors.request.use(request => {
    sent[request.url?.split('/').at(-1) ?? ''] = request.data;
    return request;
  });
  return sent;
}
