/** Moves the decimal point of a number's text, so that nothing is lost to binary fractions. */
const shift = (value: number, places: number) => {
  const [digits, exponent = '0'] = String(value).split('e');
  return Number(`${digits}e${Number(exponent) + places}`);
};

/** Rounds as the number is written: 1.005 gives 1.01. Halves go up, also below zero. */
export const round = (value: number, decimals = 2) => shift(Math.round(shift(value, decimals)), -decimals);
