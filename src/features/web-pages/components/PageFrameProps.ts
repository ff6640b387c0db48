import type { Ref } from 'react';

import type { WebAddress } from '@/platform/webAddress';

export type PageFrameRef = {
  /** To the page before, inside the frame. */
  goBack: () => void;
};

export type Visit = {
  /** Empty where a browser doesn't tell. */
  address: string;
  canGoBack: boolean;
};

export type PageFrameProps = {
  ref: Ref<PageFrameRef>;
  /** The first page. */
  address: WebAddress;
  /** For screen readers. */
  title: string;
  /** Whether pages in it can send messages at all. */
  hasBridge: boolean;
  /** Decides on each further address. Browsers don't ask. */
  mayOpen: (address: string) => boolean;
  onVisit: (visit: Visit) => void;
  /** `sender` is the address of the frame that sent it. */
  onMessage: (text: string, sender: string) => void;
};
