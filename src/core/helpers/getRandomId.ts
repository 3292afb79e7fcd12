/** Up to nine random digits and lower-case letters. */
export const getRandomId = () => Math.random().toString(36).slice(2, 11);
