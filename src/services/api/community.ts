import { md5 } from "@noble/hashes/legacy.js";
import { bytesToHex, utf8ToBytes } from "@noble/hashes/utils.js";
import { Common } from "@/common";
import { address, type Id } from "./address";
import { installationId, requests, type WhenFocused, whileSignedIn } from "./client";

const PHOTOS = 6;

export const contact = {
  submitBugReport: (
    whenFocused: WhenFocused,
    email: string,
    reportType: Id,
    section: Id,
    subsection: Id,
    text: string,
    photos: readonly (string | false | null | undefined)[],
    setAgreementV2: boolean | Id = false,
  ) =>
    requests.post(whenFocused, "/bugreport/submit", {
      email,
      report_type: reportType,
      section,
      subsection,
      text,
      set_agreement_v2: setAgreementV2,
      force_key: whileSignedIn(),
      ...Object.fromEntries(
        photos.slice(0, PHOTOS).flatMap((photo, index) => (photo ? [[`photo-uri${index + 1}`, photo]] : [])),
      ),
    }),
  submit: (
    whenFocused: WhenFocused,
    email: string,
    name: string,
    firm: string,
    phone: string,
    subject: string,
    text: string,
    setAgreementV2: boolean | Id = false,
  ) =>
    requests.post(whenFocused, "/guest/contact", {
      force_key: 1,
      email,
      name,
      firm,
      phone,
      subject,
      text,
      set_agreement_v2: setAgreementV2,
    }),
};

export const poll = {
  get: (whenFocused: WhenFocused) => requests.post(whenFocused, "/contents/poll", { force_key: 1 }),
  vote: (whenFocused: WhenFocused, votes: string) =>
    requests.post(whenFocused, "/contents/poll/vote", { force_key: 1, votes }),
};

/** A quiz knows a person by their session, or else by their phone. */
const participant = () =>
  Common.token || Common.key
    ? { force_key: 1 }
    : { installation_id: bytesToHex(md5(utf8ToBytes(installationId))) };

export const quiz = {
  get: (whenFocused: WhenFocused) => requests.get(whenFocused, address("/quiz/", participant())),
  vote: (whenFocused: WhenFocused, quizId: Id, questionId: Id, answerId: Id) =>
    requests.get(
      whenFocused,
      address("/quiz/vote", {
        ...participant(),
        quiz_id: quizId,
        question_id: questionId,
        answer_id: answerId,
      }),
    ),
  results: (whenFocused: WhenFocused, quizId: Id) =>
    requests.get(whenFocused, address("/quiz/results", { ...participant(), quiz_id: quizId })),
};

/** The city's programmes of support. */
export const wspiera = {
  getCategories: (whenFocused: WhenFocused) => requests.get(whenFocused, "/morvik_support/category"),
  getTasksForCategory: (whenFocused: WhenFocused, categoryId: Id) =>
    requests.get(whenFocused, address("/morvik_support/task_category", { category: categoryId })),
  getInformation: (whenFocused: WhenFocused, informationId: Id) =>
    requests.get(whenFocused, address("/morvik_support/information", { information: informationId })),
  getInstitution: (whenFocused: WhenFocused, institutionId: Id) =>
    requests.get(whenFocused, address("/morvik_support/institution", { institution: institutionId })),
};
