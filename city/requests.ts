/** A request that the city has received. */
export interface Entry {
  method: string;
  path: string;
  query: string;
  /** The fields of a form or a JSON record; a file as its name and size. */
  body?: Record<string, unknown>;
  authorization?: string;
  status?: number;
}

/** A fault that a test or a developer sets up. */
export interface Fault {
  /** The start of the paths that it affects, such as "/api/cards"; "/" affects all servers. */
  path: string;
  /** The status and body of the answer; a text is sent as an HTML page. */
  status?: number;
  body?: object | string;
  /** Delays the answer by so many milliseconds. */
  delay?: number;
  /** Writes its replies as loosely typed servers do, "with gaps" also without some names, lists and entries. */
  loose?: "whole" | "with gaps";
  /** Never answers. */
  silent?: boolean;
  /** Handles the request, but loses the answer. */
  answerLost?: boolean;
  /** Answers once this promise has resolved. */
  until?: Promise<unknown>;
  /** How many requests are affected; by default all, until the faults are cleared. */
  times?: number;
}
