/*
 * Turns the written line-ups of two teams into player records and builds from them the line-ups
 * and opening-goal data of two matches, keyed by event id. The home team's player objects are made
 * once and shared by both matches, so a change to one shows in each. Ids made of team and shirt
 * number hold it together: REMARKS overrides fields by them and REGULAR_GUESSES points at one.
 * Measures depend on the seed and the order of the draws, birth years also on the year of now.
 */
import type { LineupPlayer, LineupTeam, OpeningGoalData, OpeningGoalGuess } from '../../../src/api/records';
import { sponsorHtml } from '../pages';
import { seededRandom } from '../random';
import type { Lineups } from '../World';

/**
 * Each entry is a shirt number, a space and the name, which players() splits apart. The place
 * within a line decides the role, so reordering names changes who plays where.
 */
type Team = LineupTeam & {
  /** Left side, centre, right side, left defender, right defender. */
  lines: string[][];
  goalkeepers: string[];
};

/**
 * Parallel to the order within a line: slot 0 gets VL, slot 4 gets OP.
 */
const LINE_ROLES = ['VL', 'KH', 'OL', 'VP', 'OP'];

const REVONTULET: Team = {
  id: 'revontulet',
  teamName: 'Revontulet',
  lines: [
    [
      '17 Otso Lehtovirta',
      '9 Veikka Harjupuro',
      '21 Eemeli Suosalmi',
      '4 Ilmari Kuuselma',
      '7 Tuomo Myllysaari',
    ],
    [
      '11 Niilo Halkolahti',
      '19 Joakim Tervakanta',
      '23 Aarni Petäjäpuro',
      '5 Lauri Sompamaa',
      '44 Mikael Hiidenranta',
    ],
    ['27 Pyry Vaskilahti', '14 Oiva Korpisuo', '86 Eino Kallioharju', '3 Antton Ruskomaa', '6 Väinö Kiviaho'],
    [
      '33 Leevi Aallonharja',
      '40 Sampsa Tuulensalo',
      '71 Roope Usvaniemi',
      '2 Heikki Jäkälämäki',
      '55 Onni Pihkanen',
    ],
  ],
  goalkeepers: ['30 Taavi Routasalo', '1 Elmo Kajastus'],
};

const KORPIT: Team = {
  id: 'korpit',
  teamName: 'Korpit',
  lines: [
    [
      '10 Urho Mustaoja',
      '13 Kalle Sysimetsä',
      '18 Jesper Tammivuo',
      '8 Arttu Sulkanen',
      '24 Matias Nokisalo',
    ],
    [
      '12 Miska Hallaneva',
      '20 Olavi Kaarnapuro',
      '22 Toivo Kelorinne',
      '15 Iivari Pesähonka',
      '28 Santtu Yöpuro',
    ],
    [
      '16 Kaapo Louhiranta',
      '26 Eeli Varisvaara',
      '29 Jimi Hongankolo',
      '32 Akseli Räystäsaari',
      '36 Valtteri Siipola',
    ],
    // One defender short.
    ['41 Luka Tiaisniemi', '47 Samuli Kärpänoja', '52 Aatu Närepuro', '58 Jalmari Havutie'],
  ],
  goalkeepers: ['31 Vilho Pimeäsaari', '35 Reko Oksamaa'],
};

/**
 * A plain LineupTeam, as there are no lines to hand to players(); it goes into the line-ups as it
 * is.
 */
const HAUET: LineupTeam = { id: 'hauet', teamName: 'Hauet' };

/** What sets a player apart from the others, by id. */
const REMARKS: Record<string, Partial<LineupPlayer>> = {
  'revontulet-9': { captain: true },
  'revontulet-7': { assistant: true, assistantCaptain: true },
  'revontulet-71': { injured: true },
  'revontulet-3': { height: null, weight: null },
  'korpit-13': { captain: true },
  'korpit-24': { assistant: true, assistantCaptain: true },
  'korpit-35': { imageUrl: null },
};

/**
 * The second team draws from seed + 1, or both teams would get the same sequence of measures.
 */
export function makeMatchday(now: number, seed: number) {
  const revontulet = players(REVONTULET, now, seed);
  const korpit = players(KORPIT, now, seed + 1);

  const lineups: Record<string, Lineups> = {
    'revontulet-korpit': {
      players: [...revontulet, ...korpit],
      homeTeam: team(REVONTULET),
      awayTeam: team(KORPIT),
    },
    // The guests haven't named theirs yet.
    'revontulet-hauet': { players: revontulet, homeTeam: team(REVONTULET), awayTeam: HAUET },
  };
  // The guess is left out because it differs by customer; the regular's is in REGULAR_GUESSES.
  const openingGoals: Record<string, Omit<OpeningGoalData, 'guess'>> = {
    'revontulet-korpit': {
      players: [...revontulet, ...korpit],
      sponsorHtml: sponsorHtml(),
      callToActionUrl: null,
      sponsorTitle: 'Leipomo Ohrapelto',
      sponsorText: 'Avausmaalin tarjoaa Leipomo Ohrapelto',
      callToActionText: 'Tutustu',
    },
    'revontulet-hauet': {
      players: revontulet,
      sponsorHtml: null,
      callToActionUrl: '/sponsori',
      sponsorTitle: 'Panimo Harmaa Haikara',
      sponsorText: 'Avausmaalin tarjoaa Panimo Harmaa Haikara',
      callToActionText: 'Tutustu',
    },
  };
  // createWorld spreads this object into the world, so both names must match fields of World.
  return { lineups, openingGoals };
}

/** What the regular customer has already guessed. */
export const REGULAR_GUESSES: Record<string, OpeningGoalGuess> = {
  'revontulet-hauet': { minutes: 7, seconds: 42, playerId: 'revontulet-9' },
};

/**
 * Copies two fields only, which keeps the raw lines and goalkeepers out of the records.
 */
function team({ id, teamName }: Team): LineupTeam {
  return { id, teamName };
}

/**
 * One generator serves the whole team in order, lines first and goalkeepers last. An added player
 * or draw shifts the measures of everyone after it.
 */
function players({ id: teamId, lines, goalkeepers }: Team, now: number, seed: number): LineupPlayer[] {
  const random = seededRandom(seed);
  // The UTC year keeps the result independent of the machine's time zone.
  const thisYear = new Date(now).getUTCFullYear();
  // Both ends are included: for between(1, 28) a draw of 0.999 gives 1 + floor(27.97) = 28.
  const between = (low: number, high: number) => low + Math.floor(random() * (high - low + 1));

  const player = (shirt: string, role: string, line?: number): LineupPlayer => {
    // '17 Otso Lehtovirta' gives '17' and two names, which are joined again with a space.
    const [number = '', ...names] = shirt.split(' ');
    const id = `${teamId}-${number}`;
    const height = between(176, 196);
    // Days stop at 28 so that each month has them. The parts 1999, 3 and 7 become '1999-03-07'.
    const birth = [thisYear - between(19, 35), between(1, 12), between(1, 28)];
    // REMARKS is spread last so that it wins over drawn values and defaults. The draws are made
    // even then, so a remark with a null height leaves the other players' measures alone.
    return {
      id,
      teamId,
      number: Number(number),
      name: names.join(' '),
      role,
      ...(line ? { line } : {}),
      height,
      weight: height - between(96, 106),
      birthDate: birth.map(part => String(part).padStart(2, '0')).join('-'),
      hand: random() < 0.6 ? 'Vasen' : 'Oikea',
      captain: false,
      assistant: false,
      assistantCaptain: false,
      injured: false,
      imageUrl: `/img/players/${id}.jpg`,
      ...REMARKS[id],
    };
  };
  // Line numbers start at 1, so the truthiness check in player() keeps them all; goalkeepers pass
  // none and have no line field.
  return [
    ...lines.flatMap((line, index) =>
      line.map((shirt, slot) => player(shirt, LINE_ROLES[slot] ?? '', index + 1)),
    ),
    ...goalkeepers.map(shirt => player(shirt, 'MV')),
  ];
}
