import type { Answer } from './exchange';

/** A question for how things stand, until its answer is there. Only the verbs below change it. */
export type Question = {
  readonly url: string;
  /** The guest, and where it matters the seat. */
  readonly asker: string;
  /** A later question has a higher one. */
  readonly number: number;
  /** Something has changed since it left: its answer may tell of the time before. */
  isOvertaken?: boolean;
  /** What a later question brings: it holds in place of the own answer. */
  better?: Answer | Promise<Answer>;
};

let asked = 0;
let open: Question[] = [];

export const openQuestions = {
  /** Where another seat or guest has asked the same, that answer is of no use any more: this one serves both. */
  ask(url: string, asker: string, hear: (question: Question) => Promise<Answer>) {
    const question: Question = { url, asker, number: (asked += 1) };
    const answer = hear(question);
    const isReplaced = (other: Question) => other.url === url && other.asker !== asker;
    for (const other of open.filter(isReplaced)) other.better = answer;
    open = [...open.filter(other => !isReplaced(other)), question];
    return answer;
  },

  /** The guest's things have changed at the server. */
  overtakeAll() {
    for (const question of open) Object.assign(question, { isOvertaken: true, better: undefined });
  },

  /** Nothing is asked again in the name of a guest who has left. */
  forgetAll() {
    for (const question of open) question.isOvertaken = false;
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
