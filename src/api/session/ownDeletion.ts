/**
 * An account that is being deleted here shows a notice before the session ends. Until then its
 * pushed end must not take the screen away from under it.
 */
let deletion: { isPushed: boolean } | undefined;

export const ownDeletion = {
  begin() {
    deletion = { isPushed: false };
  },
  end() {
    deletion = undefined;
  },
  /** True when the end of the account is this device's own doing, and will be seen to. */
  receivePush(): boolean {
    if (deletion) deletion.isPushed = true;
    return deletion !== undefined;
  },
  isUnderWay: () => deletion !== undefined,
  isPushed: () => deletion?.isPushed ?? false,
};
