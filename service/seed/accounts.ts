import { save } from '../records';

/** Who can sign in: a person with a life in the app, a newcomer and one of the staff. */
export function plantAccounts() {
  save('users', {
    id: 'demo',
    nickname: '하늘',
    introduction: 'Chats with everybody',
    languageCode: 'ko',
    signInMethod: 'phone',
    createdAt: Date.UTC(2025, 2, 14),
    identity: { age: 27 },
  });
  save('user-points', { id: 'demo', amount: 1280 });
  save('users', {
    id: 'newcomer',
    nickname: '새봄',
    introduction: 'Signed up a minute ago',
    languageCode: 'ko',
    signInMethod: 'phone',
    createdAt: Date.UTC(2026, 11, 1),
  });
  save('user-points', { id: 'newcomer', amount: 30 });
  save('users', {
    id: 'staff',
    nickname: 'Robin',
    introduction: 'Works here',
    languageCode: 'en',
    signInMethod: 'email',
    isTeam: true,
    createdAt: Date.UTC(2024, 5, 1),
    identity: { age: 34 },
  });
  save('user-points', { id: 'staff', amount: 99999 });
}
