import { watched } from '../watched';
import { alertQueue, type ShownAlert } from './alertQueue';

/** The alert that `AlertHost` draws. */
export const shownAlert = watched<ShownAlert | null>(null);

export const showAlert = alertQueue(shownAlert.set);
