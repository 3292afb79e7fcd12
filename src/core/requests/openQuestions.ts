import type { Answer } from './exchange';

/** A question for how things stand, until its answer is there. Only the verbs below change it. */
export type Question = {
  readonly url: string;
  /** The guest, and where it matters the seat. */
  readonly asker: string;
  /** A later question has a higher one. */
  readonly number: number;
  /** A change has overtaken its last answer. */
  isRepeat: boolean;
  /** The guest's things have changed since the question left: its answer may tell of the time before. */
  isOvertaken?: boolean;
  /** The answer to a later question, which holds in place of the own one. */
  better?: Answer | Promise<Answer>;
};

let asked = 0;
let open: Question[] = [];
let changes = 0;

export const openQuestions = {
  /** Sends a question. One that another seat or guest has asked for the same is of no use any more, and gets this answer. */
  ask(url: string, asker: string, isRepeat: boolean, hear: (question: Question) => Promise<Answer>) {
    const question: Question = { url, asker, number: (asked += 1), isRepeat };
    const answer = hear(question);
    const isReplaced = (other: Question) => other.url === url && other.asker !== asker;
    for (const other of open.filter(isReplaced)) other.better = answer;
    open = [...open.filter(other => !isReplaced(other)), question];
    return answer;
  },

  /** The guest's things have changed at the server. */
  overtakeAll() {
    changes += 1;
    for (const question of open) Object.assign(question, { isOvertaken: true, better: undefined });
  },

  /** How many changes there have been. */
  changes: () => changes,

  /** A guest has left: no question is asked again in their name. */
  forgetAll() {
    for (const question of open) Object.assign(question, { isOvertaken: false, isRepeat: false });
    open = [];
  },

  close(question: Question) {
    open = open.filter(other => other !== question);
  },

  /** Gives the answer that holds now that a good one is there; none when a change has overtaken it. */
  choose({ url, number, isOvertaken, better }: Question, own: Answer) {
    if (better || isOvertaken) return better;
    for (const other of open) if (other.url === url && other.number < number) other.better = own;
    return own;
  },
};
