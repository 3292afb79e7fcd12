import { factsLine, playerBirthDate, playerSizes } from './playerTexts';

it.each([
  [
    { birthDate: '1999-03-01T23:30:00-08:00', height: 188, weight: 87, captain: true },
    's. 1999, 188 cm, 87 kg, C',
    '188cm / 87kg',
    '01.03.1999',
  ],
  [{ height: 180, weight: 0, assistant: true }, ', 180 cm, A', '180cm / -', '-'],
  [{ birthDate: '2001-02-30', injured: true }, 's. 2001, I', '-', '-'],
])('writes the facts of %j', (facts, ...expected) => {
  const player = { id: 'nine', teamId: 'home', name: 'Aho', ...facts };
  expect([factsLine(player), playerSizes(player), playerBirthDate(player)]).toEqual(expected);
});
