import type { ReactNode } from 'react';

type WebLinkProps = {
  address: string;
  children: ReactNode;
};

/** The browser's own link, with all that people can do with one. It opens beside the app. */
export function WebLink({ address, children }: WebLinkProps) {
  return (
    <a
      href={address}
      target="_blank"
      rel="noopener noreferrer"
      style={{ color: 'inherit' }}
      onClick={(event) => event.stopPropagation()}
    >
      {children}
    </a>
  );
}
