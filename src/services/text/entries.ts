import { DateTime } from "luxon";

// What people type into forms.

const local = /[\w!#$%&'*+\\/=?^`{|}~-]+/.source;
const label = /[a-z\d](?:[a-z\d-]*[a-z\d])?/.source;
const email = new RegExp(`^${local}(?:\\.${local})*@(?:${label}\\.)+${label}$`, "i");

export const validateEmail = (text: string) => email.test(text);

export const validatePhoneNumber = (text: string) =>
  /^[\d ()+.-]*$/.test(text) && text.replace(/\D/g, "").length >= 9;

/** The number as a "tel:" link takes it. Some servers send digits alone as a number. */
export const preparePhoneNumber = <Value extends string | null | undefined>(text: Value) =>
  (text && String(text).replace(/[ ()-]/g, "")) as Value;

/** The postal code as it is written on letters: 81-034. */
export function filterZip(text: string) {
  const code = text.replace(/[-, .]/g, (sign, place) => (sign === "-" && place === 2 ? sign : ""));
  return code.length > 2 && code[2] !== "-" ? `${code.slice(0, 2)}-${code.slice(2)}` : code;
}

export interface Pesel {
  year: number;
  month: number;
  day: number;
  sex: "K" | "M";
  age: number;
}

const weights = [1, 3, 7, 9, 1, 3, 7, 9, 1, 3, 1];
/** The first digit of the month tells the century too. */
const centuries = [1900, 2000, 2100, 2200, 1800];

/**
 * Reads the birth date and sex in a national identity number (PESEL); false if it isn't valid. A number has lost its
 * leading zeros.
 */
export function parsePesel(number?: string | number | null): Pesel | false {
  const text = typeof number === "number" ? String(number).padStart(11, "0") : number;
  if (!text || !/^\d{11}$/.test(text)) return false;
  const digits = [...text].map(Number);
  const at = (place: number) => digits[place] ?? 0;
  if (weights.reduce((sum, weight, place) => sum + weight * at(place), 0) % 10) return false;
  const year = (centuries[Math.floor(at(2) / 2)] ?? 0) + 10 * at(0) + at(1);
  const month = (at(2) % 2) * 10 + at(3);
  const day = 10 * at(4) + at(5);
  const birth = DateTime.local(year, month, day);
  if (!birth.isValid) return false;
  const age = Math.floor(Math.abs(birth.diffNow("years").years));
  return { year, month, day, sex: at(9) % 2 ? "M" : "K", age };
}

export const addZero = <Value extends string | number>(n: Value) => (Number(n) < 10 ? `0${n}` : n);
