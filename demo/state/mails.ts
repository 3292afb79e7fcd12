import { randomUUID } from 'node:crypto';
import type { Demo } from './Demo';
import { guestOf, signInByEmail } from './guests';
import { sendNotice } from './notices';

export type Mail = {
  id: string;
  time: number;
  to: string;
  subject: string;
  text: string;
  /** Opening it shows that the address is the guest's. */
  link?: string;
  /** What a verification needs to know when its link is opened. */
  verifies?: { clientToken: string; termsVersion?: unknown };
};

export function sendMail(demo: Demo, content: Omit<Mail, 'id' | 'time'> & { id?: string }) {
  const mail: Mail = { id: randomUUID(), time: Date.now(), ...content };
  demo.mails.push(mail);
  demo.onMail?.(mail);
}

export function sendVerification(demo: Demo, to: string, origin: string, verifies: Mail['verifies']) {
  const id = randomUUID();
  sendMail(demo, {
    id,
    to,
    subject: 'Vahvista sähköpostiosoitteesi',
    text: 'Hei! Vahvista osoitteesi avaamalla linkki. Jos et pyytänyt tätä viestiä, voit jättää sen huomiotta.',
    link: `${origin}/user/verifyemail?token=${id}`,
    verifies,
  });
}

/** What opening the link of a verification mail does. */
export function openVerification(demo: Demo, { to, verifies }: Mail) {
  if (!verifies) return;
  const before = guestOf(demo, verifies.clientToken);
  // The address may have been changed once more since this mail.
  if (before.profile.emailVerifiedByUser && before.profile.email !== to) return;
  const guest = signInByEmail(demo, verifies.clientToken, to, verifies.termsVersion);
  sendNotice(demo, guest, { type: 'profileupdated' });
}
