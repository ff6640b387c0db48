import { useIntimacyLevelModal } from '@/features/thread/intimacy/useIntimacyLevelModal';
import { PlainIntimacyLevelBadge } from '@/ui/controls/PlainIntimacyLevelBadge';

type IntimacyLevelBadgeProps = Parameters<typeof useIntimacyLevelModal>[0];

/** Shows how close a person and a character are. A press explains more. */
export function IntimacyLevelBadge(closeness: IntimacyLevelBadgeProps) {
  const { modalActions } = useIntimacyLevelModal(closeness);
  return <PlainIntimacyLevelBadge intimacyLevel={closeness.intimacyLevel} onPress={modalActions} />;
}
