/** All failures of the publisher's SDK are turned into this error. */
export class TesselSDKError extends Error {
  override readonly name = 'TesselSDKError';

  constructor(
    readonly code: string,
    message: string,
    readonly details?: unknown,
  ) {
    super(message);
  }

  static from(failure: unknown): TesselSDKError {
    const { code, message } = (failure ?? {}) as { code?: string; message?: string };
    return new TesselSDKError(
      code || 'UNKNOWN_ERROR',
      message || '알 수 없는 오류가 발생했습니다.',
    );
  }
}
