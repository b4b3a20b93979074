import { withoutRequestContents } from './withoutRequestContents';

test('a crash report names the failed request, but not its contents', () => {
  const report = {
    message: 'GET https://gateway.example.com/api/user?token=secret failed',
    request: { headers: { Authorization: 'Bearer secret' } },
    extra: { __serialized__: { config: { data: 'secret' } } },
    breadcrumbs: [{ category: 'xhr', data: { url: '/api/login', method: 'POST' } }],
    spans: [
      { data: { 'http.url': 'https://a.example.com/b?mobile=secret', 'http.query': '?mobile=secret' } },
    ],
    exception: { values: [{ type: 'Error', value: 'no such machine' }] },
  };
  const sent = withoutRequestContents(report);
  expect(JSON.stringify(sent)).not.toContain('secret');
  expect(sent).toMatchObject({
    message: 'GET https://gateway.example.com/api/user failed',
    breadcrumbs: report.breadcrumbs,
    spans: [{ data: { 'http.url': 'https://a.example.com/b' } }],
    exception: report.exception,
  });
});
