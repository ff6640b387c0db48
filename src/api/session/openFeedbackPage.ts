import type { User } from '../users/contract';
import { openPublisherPage } from './openPublisherPage';

/** Where people write to the publisher. */
export const openFeedbackPage = (user: User) => openPublisherPage(user, 'sorrelwick.report');
