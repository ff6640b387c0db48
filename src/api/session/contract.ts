import type { Done } from '../client/contract';
import type { User } from '../users/contract';

export type SessionContract = {
  'POST /me': { body: { id: string; identityToken: string; idp: string }; answer: User };
  'DELETE /me': { answer: Done };
  'PUT /me/identity': { body: { identityToken: string }; answer: Done };
  'POST /me/restricted-mode/password': {
    body: { oldPassword?: string; password: string };
    answer: Done;
  };
  'POST /me/restricted-mode': {
    body: { restrictedMode: boolean; password: string };
    answer: Done;
  };
};
