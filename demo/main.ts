import { startDemoServer } from './server';

async function main() {
  const port = Number(process.env.PORT ?? 8080);
  const { url } = await startDemoServer({
    port,
    bundler: process.env.BUNDLER,
    signedIn: true,
    // What a newcomer orders is ready in two minutes; the orders of the demo world stay as they are.
    orderPace: { seconds: 20, since: Date.now() },
    // Nobody's postman: whoever tries the sign-in finds the link here.
    onMail: ({ to, subject, link }) => console.log(`\nMail to ${to}: ${subject}${link ? `\n${link}` : ''}`),
  });
  console.log(`
  ${url}

  You are signed in as a regular customer. To begin as a new guest, sign out in the app's menu
  or open the address in a private window. Mail that the app sends you appears here.
`);
}

main().catch((error: Error) => {
  console.error(error.message);
  process.exit(1);
});
