import type { User } from './accounts';

/**
 * How much of the room of an account can be filled. Until its first log-in by code it may be the work of a stranger, who
 * must leave its owner enough. Somebody who learns without a code needs years for that part.
 */
export const getRoom = ({ isOwner }: User, whole: number): number => (isOwner ? whole : whole / 8);
