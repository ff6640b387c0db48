import { RemoteConfigService } from '@/api/remote-config/RemoteConfigService';
import type { TextKey } from '@/i18n/texts';

type LabFeatureSetting = {
  /** The name under which the person's choice is stored. */
  featureName: string;
  title: TextKey;
  description: TextKey;
  /** True if people can see the feature. */
  enabled: boolean;
  detailedInformation?: TextKey;
};

const labFeatureSettings: readonly LabFeatureSetting[] = [
  {
    featureName: 'preference-test',
    title: 'app.labs.feature.preference-test.title',
    description: 'app.labs.feature.preference-test.description',
    enabled: RemoteConfigService.enableLabPreferenceTest(),
    detailedInformation: 'app.labs.feature.preference-test.detailedInformation',
  },
  {
    featureName: 'agent-context',
    title: 'app.labs.feature.agent-context.title',
    description: 'app.labs.feature.agent-context.description',
    enabled: true,
  },
];

/** The experiments in which people can take part. */
export const filteredLabFeatureSettings = labFeatureSettings.filter(({ enabled }) => enabled);
