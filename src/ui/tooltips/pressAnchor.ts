import type { TooltipConfig } from './TooltipConfig';

/** What a press on its anchor does to a tooltip. */
export function pressAnchor({ interaction }: TooltipConfig, hide: () => void) {
  interaction?.onAnchorClick?.();
  if (interaction?.closeOnAnchorClick !== false) hide();
}
