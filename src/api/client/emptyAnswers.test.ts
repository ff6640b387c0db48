import { getSurveyBanners } from '../operations/requests';
import { getUserPoint } from '../points/requests';
import { getUser } from '../users/requests';

const getOwnUser = () => getUser({ id: 'a' });

/** A gateway or a public network may answer in the place of the service. */
test.each([getOwnUser, getUserPoint, getSurveyBanners])(
  'an answer without a record is a failure: %p',
  async (ask) => {
    for (const text of ['', '{}']) {
      global.fetch = jest.fn(async () => new Response(text));
      await expect(ask()).rejects.toThrow('The answer holds no');
    }
  },
);
