import { requireOptionalNativeModule } from 'expo';

/** `modules/apk-installer` */
type Installer = { getInstaller: () => string | null };

/** How phones call programmes for testers. Stores have names of their own. */
const TEST_PROGRAMMES = ['TestFlight', 'Other'];

/** Whether the app was installed by a programme for testers. A browser installs nothing. */
export function isTestMode(): boolean {
  const installer = requireOptionalNativeModule<Installer>('ApkInstaller')?.getInstaller();
  return TEST_PROGRAMMES.includes(installer ?? '');
}
