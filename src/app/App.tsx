import { QueryClientProvider } from '@tanstack/react-query';

import { useAuthUser } from '@/api/session/authState';
import { AccountScreen, SignInScreen } from '@/features/session';
import { StandInDialog } from '@/platform/publisher-sdk/StandInDialog';

import { PhoneFrame } from './PhoneFrame';
import { queryClient } from './queryClient';

function Gate() {
  return useAuthUser() ? <AccountScreen /> : <SignInScreen />;
}

export function App() {
  return (
    <QueryClientProvider client={queryClient}>
      <PhoneFrame>
        <Gate />
      </PhoneFrame>
      <StandInDialog />
    </QueryClientProvider>
  );
}
