import type { LineupPlayer } from '@/api/records';
import type { LineupsData } from '../state/matchdayActions';

export const PLAYERS_ROLES = {
  goalkeeper: 'MV',
  leftSide: 'VL',
  center: 'KH',
  rightSide: 'OL',
  leftDefender: 'VP',
  rightDefender: 'OP',
};
const { goalkeeper, leftSide, center, rightSide, leftDefender, rightDefender } = PLAYERS_ROLES;
const STANDARD = [
  [leftSide, center, rightSide],
  [leftDefender, rightDefender],
];
const GOALKEEPER_ROW_LENGTH = 2;

export type ShownTeam = { teamName: string; players: LineupPlayer[] };
/** Rows of shirts; a slot without a player is an empty shirt. */
export type Formation = (LineupPlayer | undefined)[][];

export const shownTeams = ({ homeTeam, awayTeam, players }: LineupsData): ShownTeam[] =>
  [homeTeam, awayTeam].flatMap(team =>
    team?.teamName
      ? [{ teamName: team.teamName, players: (players ?? []).filter(({ teamId }) => teamId === team.id) }]
      : [],
  );

/** In the order of their names as texts. */
export function linesOf(players: LineupPlayer[]): { line: string; rows: Formation }[] {
  const lines = new Set(players.flatMap(({ line }) => (line ? [String(line)] : [])));
  return [...lines].sort().map(line => ({
    line,
    rows: STANDARD.map(roles =>
      roles.map(role => players.find(player => String(player.line) === line && player.role === role)),
    ),
  }));
}

export function goalkeeperRows(players: LineupPlayer[]): Formation {
  const keepers = players.filter(({ role }) => role === goalkeeper);
  return Array.from({ length: Math.ceil(keepers.length / GOALKEEPER_ROW_LENGTH) }, (_, row) =>
    keepers.slice(row * GOALKEEPER_ROW_LENGTH, (row + 1) * GOALKEEPER_ROW_LENGTH),
  );
}
