/** What the quiz screen and the server agree on. The texts of its missions name hours and questions, too. */
export const quiz = {
  questions: 20,
  /** For each question. */
  seconds: 30,
  points: 50,
  /** Hours of the day. */
  opens: 12,
  closes: 22,
  /** Sent in place of an option when the time has run out. */
  noAnswer: -1,
} as const;

export const quizIsClosed = `活动每日${quiz.opens}:00-${quiz.closes}:00开启`;

/** `state` of the quiz record. */
export enum QuizState {
  notJoined = 0,
  answering = 1,
  answered = 2,
  ended = 3,
  doneToday = 4,
}

/** `answer` of the quiz record: how the last question went. */
export enum Verdict {
  wrong = 0,
  right = 1,
  timedOut = 2,
}

/** An option of a question. Options show in any order; `index` is its place in the table. */
export interface Askvo {
  txt: string;
  index: number;
}
