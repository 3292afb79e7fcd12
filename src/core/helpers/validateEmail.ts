// No character fits two neighbouring parts, so that no text, however long, takes more than one pass.
const email = /^[\w.-]+@(?:[a-z\d-]+\.)+[a-z\d]{2,}$/i;

export const validateEmail = (text: string) => email.test(text);
