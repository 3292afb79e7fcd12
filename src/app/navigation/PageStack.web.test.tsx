// What holds for the cards of phones holds for the layers of browsers.
jest.mock('./PageCards/PageCards', () => jest.requireActual('./PageCards/PageCards.web'));
import './PageStack.test';
