export interface DateRange {
  earliest?: string;
  latest?: string;
}

/** Times are written as 09:05 and days as 2030-01-31, without a time zone. Undefined when the user cancels. */
export interface DatePicker {
  pickTime(start: string): Promise<string | undefined>;
  pickDay(start: string, range?: DateRange): Promise<string | undefined>;
}
