import { createGateway } from '../createGateway';

it('runs no action twice, neither when the result is reloaded nor from an outdated page', async () => {
  const { model, handle } = createGateway();
  const ask = (method: string, path: string, body?: object) =>
    handle({ method, path, query: {}, headers: {}, body });
  const { id } = model.serviceDevices.all.find(
    ({ status, operators }) => status === 'RENTING' && operators.length,
  )!;
  const before = model.timesheets.all.length;
  const handIn = async () => {
    const { status, headers } = await ask('POST', '/outside', { action: '机手提交台班单', choice: id });
    expect(status).toBe(303);
    return (await ask('GET', headers!.location!)).body;
  };
  expect(await handIn()).toContain('已完成：机手提交台班单');
  expect((await ask('GET', '/outside')).body).not.toContain('已完成');
  expect(await handIn()).toContain('情况已有变化，请重新选择');
  expect(model.timesheets.all).toHaveLength(before + 1);
});
