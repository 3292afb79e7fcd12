/*
 * Answers the demo's requests about a guest's own account: e-mail verification, profile, terms,
 * feedback and recommendation codes. `withBody` ties a handler to the shape of its body, and the
 * handlers change the guest's `profile` object in place. Verification mails carry the client's
 * token, by which a later resend finds them again.
 */
import { recommendCodeOf, sameCode } from '../state/codes';
import { sendVerification } from '../state/mails';
import type { Endpoints } from '../wire/endpoint';
import { withBody } from '../wire/endpoint';
import { Refusal } from '../wire/Refusal';
import {
  anything,
  flag,
  nothing,
  nullable,
  number,
  object,
  oneOf,
  optional,
  text,
  wholeNumber,
} from '../wire/shape';

/**
 * A field can be absent, null or a text. The difference counts when the profile is saved: an
 * absent field keeps its old value, while null or an empty text overwrites it.
 */
const optionalText = optional(nullable(text));
const optionalNumber = optional(nullable(number));

/** The fields of the profile form; an empty text clears one. */
const profileForm = object({
  id: text,
  type: nothing,
  firstName: optionalText,
  lastName: optionalText,
  email: optionalText,
  phone: optionalText,
  streetAddress: optionalText,
  postalCode: optionalText,
  city: optionalText,
  birthYear: optionalNumber,
  birthMonth: optionalNumber,
  birthDayOfMonth: optionalNumber,
  allowMarketing: optional(nullable(flag)),
  gender: optional(nullable(oneOf('male', 'female', ''))),
});

export const accountEndpoints: Endpoints = {
  // The app then looks for a notice from `lastPNTime` on, until the guest has opened the link.
  'PUT /checkemail': withBody(
    object({ email: text, termsAcceptedVersion: optional(anything) }),
    ({ demo, guest, clientToken, body, origin }) => {
      const { email, termsAcceptedVersion: termsVersion } = body;
      // An address that has been verified isn't replaced here, though the mail still goes to the
      // new one.
      if (!guest.profile.emailVerifiedByUser) guest.profile.email = email;
      sendVerification(demo, email, origin, { clientToken, termsVersion });
      return { email, lastPNTime: Date.now() };
    },
  ),

  'GET /resendverification': ({ demo, clientToken, origin }) => {
    // Takes the last mail in the list that belongs to this client and sends it again with the same
    // `verifies` data, so the terms version isn't lost. If there is none, nothing is sent and the
    // answer is the same.
    const last = demo.mails.findLast(({ verifies }) => verifies?.clientToken === clientToken);
    if (last) sendVerification(demo, last.to, origin, last.verifies);
    return {};
  },

  'GET /profile': ({ guest }) => guest.profile,

  'PUT /profile': withBody(profileForm, ({ demo, guest: { profile }, clientToken, body, origin }) => {
    // The id and type belong to the request and are taken out so that the merge below doesn't
    // write them into the profile.
    const { id: _id, type: _type, ...form } = body;
    // Has to run before the merge, after which both addresses would be equal and no mail would be
    // sent.
    if (form.email && form.email !== profile.email)
      sendVerification(demo, form.email, origin, { clientToken });
    return Object.assign(profile, form);
  }),

  'PUT /profile/acceptterms': withBody(
    object({ termsAccepted: flag, termsAcceptedVersion: optional(anything) }),
    ({ guest: { profile }, body }) => {
      profile.termsAccepted = body.termsAccepted;
      return profile;
    },
  ),

  'POST /feedback': withBody(
    object({
      type: text,
      stars: nothing,
      freeText: text,
      // Of a venue's rating.
      id: optional(text),
      venueId: optional(text),
      rating: optional(wholeNumber),
      category: optional(text),
    }),
    () => ({}),
  ),

  'GET /recommendation/init': ({ guest, origin }) => ({
    title: 'Kutsu kaveri mukaan',
    shortDescription: 'Saatte molemmat edun seuraavaan tilaukseen.',
    code: recommendCodeOf(guest),
    shareTitle: 'Tule mukaan!',
    linkUrl: `${origin}/#referrer/${recommendCodeOf(guest)}`,
  }),

  // Only phones have a referrer, from their app store.
  'POST /recommendation/referrer': { body: optional(anything), answer: () => ({}) },

  'GET /recommendation/submit/{code}': ({ demo, guest: { profile }, code }) => {
    // Valid codes are those of the world's recommendation actions and of the other guests. Guests
    // are told apart by their profile object, which leaves the guest's own code out of the second
    // list.
    const known = [
      ...demo.world.actionCodes
        .filter(({ result }) => result.type === 'recommendation')
        .map(action => action.code),
      ...demo.guests.filter(other => other.profile !== profile).map(recommendCodeOf),
    ].some(other => sameCode(other, code));
    // A guest can redeem one code: once the flag is set, even a valid code is refused.
    if (!known || profile.referrerRegistered) throw new Refusal(400, 'Suosittelukoodi ei kelpaa');
    profile.referrerRegistered = true;
    return {};
  },
};
