/** The pace of the launch picture, in milliseconds. */
export const launchTimes = {
  /** Before the logo rises, and after it. */
  pause: 500,
  /** One move of a picture. */
  move: 400,
  /** By then the guest sees the picture, and nothing happens behind it for a second. */
  drawn: 300,
};
