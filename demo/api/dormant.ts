/*
 * Maps requests to replies that are either constant or read from the guest and the world as they
 * stand. Entries built with `answers` also declare a body; the plain functions declare none.
 */
import type { Endpoint, Endpoints } from '../wire/endpoint';
import { anything, optional } from '../wire/shape';
import { startData } from './session';

/**
 * Any body passes, and so does a request without one, because these replies don't depend on what
 * was sent.
 */
const answers = (answer: Endpoint['answer']): Endpoint => ({ body: optional(anything), answer });
/**
 * Being a function, it gives each request an object of its own.
 */
const ok = answers(() => ({}));
const profile = answers(({ guest }) => guest.profile);

/** Endpoints that no screen of this build asks; the app's code for them gets a fixed reply. */
export const dormantEndpoints: Endpoints = {
  'GET /orders/{id}/complete': ok,

  'GET /tickets/grouped': () => [],

  'PUT /profile/consents': profile,
  'PUT /studentstatus': answers(() => ({ studentStatus: { student: false, studentStatusExpired: false } })),
  'POST /signup': answers(startData),
  'POST /send/otp': ok,
  'POST /initsignin': ok,
  'GET /texts': () => ({}),

  'POST /paymentmethods/afterpaydirect/init': ok,
  'GET /paymentmethods/reservation/{id}': () => ({
    redirectView: 'default',
    submittedPaymentReservation: { purchasePending: false },
  }),
  'PUT /paymentmethods/reservation/{id}/close': ok,

  'GET /news': ({ demo }) => demo.world.news,
  'GET /venues/{id}/news': ({ demo }) => demo.world.news,
  'PUT /campaigns/messages/read': ok,
  'PUT /campaigns/messages/{id}/read': ok,
};
