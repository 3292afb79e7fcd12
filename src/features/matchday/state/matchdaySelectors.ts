import { fieldsOf } from '@/core/state/maps/fieldsOf';

const goal = fieldsOf('goalReducer');
export const selectGoalPlayers = goal('players');
export const selectGuess = goal('guess');
export const selectOpeningGoalLoading = goal('openingGoalLoading');
export const selectOpeningGoalError = goal('openingGoalError');
export const selectSetPlayerLoading = goal('setPlayerLoading');
export const selectSetPlayerError = goal('setPlayerError');
export const selectSponsorHtml = goal('sponsorHtml');
export const selectCallToActionUrl = goal('callToActionUrl');

const lineups = fieldsOf('lineupsReducer');
export const selectLineups = lineups('lineups');
export const selectLineupsStatus = lineups('getLineupsData');
export const selectTeamPage = lineups('selectedTeamPage');
