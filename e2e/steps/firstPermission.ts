import type { Service } from '../Service';
import { expect } from '../test';

/** The first start asks for a permission by itself, and would take the answer for a later question. */
export const firstPermissionIsAsked = (service: Service) =>
  expect
    .poll(async () => (await service.sdkCalls()).map(({ operation }) => operation))
    .toContain('permissionStatus');
