import type { CampaignMessage } from '@/api/records';

/** 0 is "no end"; a message that names none is not valid. */
export const isStillValid = ({ validityEnd }: Pick<CampaignMessage, 'validityEnd'>) =>
  validityEnd === 0 || (validityEnd ?? 0) > Date.now();

/** The valid ones, newest first. */
export const listedMessages = (messages: readonly CampaignMessage[]) =>
  messages.filter(isStillValid).sort((a, b) => (b.creationTime ?? 0) - (a.creationTime ?? 0));
