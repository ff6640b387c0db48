import type { ReactNode } from 'react';

import { readWebAddress } from '@/platform/webAddress';

type WebLinkProps = {
  address: string;
  children: ReactNode;
};

/** A real link, so that people can copy it or open it in a new tab. */
export function WebLink({ address, children }: WebLinkProps) {
  return (
    <a
      href={readWebAddress(address)}
      target="_blank"
      rel="noopener noreferrer"
      // As high as its line, to be hit by a finger. It moves nothing within a text.
      style={{ color: 'inherit', paddingBlock: 4 }}
      onClick={(event) => event.stopPropagation()}
    >
      {children}
    </a>
  );
}
