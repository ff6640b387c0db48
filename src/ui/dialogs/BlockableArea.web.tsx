import { type CSSProperties, type ReactNode, useLayoutEffect } from 'react';

type BlockableAreaProps = {
  isBlocked: boolean;
  /** As high as its content, not as its parent. */
  isRow?: boolean;
  children: ReactNode;
};

/**
 * The overlay stops the mouse, but Enter would still press the focused button behind it and might
 * buy something twice. An inert element takes no keys either. Its focus is restored afterwards.
 */
export function BlockableArea({ isBlocked, isRow = false, children }: BlockableAreaProps) {
  useLayoutEffect(() => {
    const focused = document.activeElement;
    if (!isBlocked || !(focused instanceof HTMLElement)) return;
    return () => {
      if (document.activeElement === document.body) focused.focus({ preventScroll: true });
    };
  }, [isBlocked]);

  return (
    <div inert={isBlocked} style={isRow ? undefined : fill}>
      {children}
    </div>
  );
}

const fill: CSSProperties = { display: 'flex', flexDirection: 'column', flex: 1, minHeight: 0 };
