/** The sections share much of their code, so they all load together with the first one that opens. */

export { default as StudentLibrusListFamily } from "./accounts/StudentLibrusListFamily";
export { default as StudentLibrusListFamilyTokens } from "./accounts/StudentLibrusListFamilyTokens";
export { default as StudentHomeLibrus } from "./home/StudentHomeLibrus";
export { default as StudentAnnouncements } from "./notices/StudentAnnouncements";
export { default as StudentDocsLibrus } from "./records/StudentDocsLibrus";
export { default as StudentExamResultLibrus } from "./records/StudentExamResultLibrus";
export { default as StudentMessages } from "./records/StudentMessages";
export { default as StudentProfileLibrus } from "./records/StudentProfileLibrus";
export { default as StudentScoresLibrus } from "./records/StudentScoresLibrus";
export { default as StudentSpecialAchievementLibrus } from "./records/StudentSpecialAchievementLibrus";
export { default as StudentWarnsLibrus } from "./records/StudentWarnsLibrus";
export { default as StudentAbsences } from "./schedule/StudentAbsences";
export { default as StudentHomework } from "./schedule/StudentHomework";
export { default as StudentLectionPlan } from "./schedule/StudentLectionPlan";
export { default as StudentPlannedLibrus } from "./schedule/StudentPlannedLibrus";
export { default as StudentTerminarz } from "./schedule/StudentTerminarz";
