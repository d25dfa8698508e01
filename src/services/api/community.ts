import { Common } from "@/common";
import type { RefusalIn, RequestOptions } from "../http";
import type { Id } from "./address";
import { get, installationId, post } from "./client";

const PHOTOS = 6;

interface Letter {
  email: string;
  text: string;
  /** The user agrees to get an answer. */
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
    post("/bugreport/submit", {
      session: true,
      body: {
        email: report.email,
        report_type: report.reportType,
        section: report.section,
        subsection: report.subsection,
        text: report.text,
        set_agreement_v2: report.agreement ?? false,
        ...Object.fromEntries(
          report.photos
            .slice(0, PHOTOS)
            .flatMap((photo, index) => (photo ? [[`photo-uri${index + 1}`, photo]] : [])),
        ),
      },
      changes: "once",
      ...options,
    }),
  submit: (
    letter: Letter & { name: string; firm: string; phone: string; subject: string },
    options?: RequestOptions,
  ) =>
    post("/guest/contact", {
      session: true,
      body: {
        email: letter.email,
        name: letter.name,
        firm: letter.firm,
        phone: letter.phone,
        subject: letter.subject,
        text: letter.text,
        set_agreement_v2: letter.agreement ?? false,
      },
      changes: "once",
      ...options,
    }),
};

export const poll = {
  get: (options?: RequestOptions) => post("/contents/poll", { session: true, changes: false, ...options }),
  vote: (votes: readonly Id[], options?: RequestOptions) =>
    post("/contents/poll/vote", {
      session: true,
      body: { votes: JSON.stringify(votes) },
      changes: "once",
      ...options,
    }),
};

/** Refusals come with a status of success. */
const refusalInReply: RefusalIn = ({ original }) => original?.message?.content;

/** A quiz identifies the player by the session, or a guest by the phone. */
async function participant() {
  if (Common.token) return;
  const { md5 } = await import("@/platform/md5");
  return { installation_id: await md5(installationId) };
}

export const quiz = {
  get: async (options?: RequestOptions) =>
    get("/quiz/", { session: true, query: await participant(), ...options }),
  vote: async (
    { quizId, questionId, answerId }: { quizId: Id; questionId: Id; answerId: Id },
    options?: RequestOptions,
  ) =>
    get("/quiz/vote", {
      session: true,
      query: { ...(await participant()), quiz_id: quizId, question_id: questionId, answer_id: answerId },
      changes: "again",
      refusalIn: refusalInReply,
      ...options,
    }),
  results: async (quizId: Id, options?: RequestOptions) =>
    get("/quiz/results", {
      session: true,
      query: { ...(await participant()), quiz_id: quizId },
      refusalIn: refusalInReply,
      ...options,
    }),
};

/** The city's programmes of support. */
export const wspiera = {
  getCategories: (options?: RequestOptions) => get("/morvik_support/category", options),
  getTasksForCategory: (categoryId: Id, options?: RequestOptions) =>
    get("/morvik_support/task_category", { query: { category: categoryId }, ...options }),
  getInformation: (informationId: Id, options?: RequestOptions) =>
    get("/morvik_support/information", { query: { information: informationId }, ...options }),
  getInstitution: (institutionId: Id, options?: RequestOptions) =>
    get("/morvik_support/institution", { query: { institution: institutionId }, ...options }),
};
