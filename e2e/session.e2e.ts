import { Service } from './Service';
import { expect, test } from './test';

test('signs in, shows the balance live, and is still signed in after a restart', async ({
  page,
  service,
  signIn,
}) => {
  await signIn();
  await expect(page.getByRole('heading', { name: '하늘' })).toBeVisible();
  await expect(page.getByText('1,280')).toBeVisible();

  await service.putRecord('user-points', 'demo', { amount: 77 });
  await expect(page.getByText('77')).toBeVisible();

  await page.reload();
  await expect(page.getByRole('heading', { name: '하늘' })).toBeVisible();
});

test('the service goes away and comes back: the balance is right again by itself', async ({
  page,
  service,
  signIn,
}) => {
  await signIn();
  await expect(page.getByText('1,280')).toBeVisible();
  await service.realtime('down');
  await service.putRecord('user-points', 'demo', { amount: 55 });
  await service.realtime('up');
  await expect(page.getByText('55')).toBeVisible({ timeout: 15_000 });
});

test('requests go to the host that the configuration names', async ({ page, service, signIn }) => {
  const other = await Service.start();
  try {
    await service.configure({ apiConfig: { apiHost: new URL(other.address).host } });
    await signIn();
    await expect(page.getByRole('heading', { name: '하늘' })).toBeVisible();
    expect(await other.requests('POST', '/me')).toHaveLength(1);
    expect(await service.requests('POST', '/me')).toHaveLength(0);
  } finally {
    await other.stop();
  }
});
