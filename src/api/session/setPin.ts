import { ApiError, isRefusal } from '../client/ApiError';
import { untilAnswered } from '../client/untilAnswered';
import type { BodyOf } from '../contract';
import { registerRestrictedModePassword } from './requests';

const isWrongPin = (error: unknown) =>
  error instanceof ApiError && error.message === 'PASSWORD_NOT_MATCHED';

/**
 * Registers the PIN of the minor mode, or changes it. The old PIN is refused as well, in whatever words,
 * once an attempt was carried out whose answer got lost. So the new one is asked for as the old one, which
 * changes nothing.
 */
export const setPin = (pins: BodyOf<'POST /me/restricted-mode/password'>) =>
  untilAnswered(async ({ limit }) => {
    try {
      return await registerRestrictedModePassword(pins, limit);
    } catch (error) {
      const { oldPassword, password } = pins;
      const mayBeSet = oldPassword ? isRefusal(error) : isWrongPin(error);
      if (!mayBeSet) throw error;
      return registerRestrictedModePassword({ oldPassword: password, password }, limit).catch(
        (doubt: unknown) => {
          throw isRefusal(doubt) ? error : doubt;
        },
      );
    }
  });
