import { Common } from "@/common";
import type { RequestOptions } from "../http";
import { address, type Id } from "./address";
import { changes, installationId, once, requests, whileSignedIn } from "./client";

const PHOTOS = 6;

interface Letter {
  email: string;
  text: string;
  /** The person lets the city answer. */
  agreement?: boolean | Id;
}

export const contact = {
  /** The photos are data addresses. */
  submitBugReport: (
    report: Letter & {
      reportType: Id;
      section: Id;
      subsection: Id;
      photos: readonly (string | null | undefined)[];
    },
    options?: RequestOptions,
  ) =>
    requests.post<object>(
      "/bugreport/submit",
      {
        email: report.email,
        report_type: report.reportType,
        section: report.section,
        subsection: report.subsection,
        text: report.text,
        set_agreement_v2: report.agreement ?? false,
        force_key: whileSignedIn(),
        ...Object.fromEntries(
          report.photos
            .slice(0, PHOTOS)
            .flatMap((photo, index) => (photo ? [[`photo-uri${index + 1}`, photo]] : [])),
        ),
      },
      once(options),
    ),
  submit: (
    letter: Letter & { name: string; firm: string; phone: string; subject: string },
    options?: RequestOptions,
  ) =>
    requests.post<object>(
      "/guest/contact",
      {
        force_key: 1,
        email: letter.email,
        name: letter.name,
        firm: letter.firm,
        phone: letter.phone,
        subject: letter.subject,
        text: letter.text,
        set_agreement_v2: letter.agreement ?? false,
      },
      once(options),
    ),
};

export interface Poll {
  question: string;
  /** 1: one answer, 2: any number. */
  type: Id;
  voted?: boolean;
  answers?: { id: Id; name: string; votes: Id; voted_by_you?: boolean }[];
}

export const poll = {
  get: (options?: RequestOptions) =>
    requests.post<{ poll?: Poll }>("/contents/poll", { force_key: 1 }, options),
  vote: (votes: readonly Id[], options?: RequestOptions) =>
    requests.post<{ poll?: Poll }>(
      "/contents/poll/vote",
      { force_key: 1, votes: JSON.stringify(votes) },
      once(options),
    ),
};

/** Refusals come as if all were well. */
const refusedAsReply = (options?: RequestOptions): RequestOptions => ({
  refusalIn: ({ original }) => original?.message?.content,
  ...options,
});

/** A quiz knows a person by their session, or else by their phone. */
const participant = async () =>
  Common.token || Common.key
    ? { force_key: 1 }
    : { installation_id: (await import("./md5")).md5(installationId) };

export interface QuizResults {
  /** The score from 0 to 100, and in the city's words. */
  yours: { percent?: Id | null; text?: string | null };
  /** The share of players that did worse. */
  better_than?: number;
}

export const quiz = {
  get: async (options?: RequestOptions) => requests.get(address("/quiz/", await participant()), options),
  vote: async (
    { quizId, questionId, answerId }: { quizId: Id; questionId: Id; answerId: Id },
    options?: RequestOptions,
  ) =>
    requests.get<{ status?: Id }>(
      address("/quiz/vote", {
        ...(await participant()),
        quiz_id: quizId,
        question_id: questionId,
        answer_id: answerId,
      }),
      changes(refusedAsReply(options)),
    ),
  results: async (quizId: Id, options?: RequestOptions) =>
    requests.get<{ status?: Id; results?: QuizResults }>(
      address("/quiz/results", { ...(await participant()), quiz_id: quizId }),
      refusedAsReply(options),
    ),
};

/** The city's programmes of support. */
export const wspiera = {
  getCategories: (options?: RequestOptions) => requests.get("/morvik_support/category", options),
  getTasksForCategory: (categoryId: Id, options?: RequestOptions) =>
    requests.get(address("/morvik_support/task_category", { category: categoryId }), options),
  getInformation: (informationId: Id, options?: RequestOptions) =>
    requests.get(address("/morvik_support/information", { information: informationId }), options),
  getInstitution: (institutionId: Id, options?: RequestOptions) =>
    requests.get(address("/morvik_support/institution", { institution: institutionId }), options),
};
