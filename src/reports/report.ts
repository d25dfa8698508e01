import type { getFillingsCategories } from "@/common";
import { applyFillingCategory } from "@/services/markers";
import { flag, id, list, number, type Read, record, text } from "@/services/replies";

/** A resident's report. In a list, some of it is missing. */
export const report = record(
  { id },
  {
    /** To be shown as it is. */
    date: text,
    status: text,
    text,
    /** A comment by the city's office. */
    comment: text,
    address: text,
    /** A shorter form of the address. */
    local_address: text,
    lat: number,
    lng: number,
    /** Photos, as paths on the city's web site. */
    thumbs: list(text),
    category_id: id,
    category_parent: text,
    /** The kind of fault within the category. */
    category: text,
    is_mine: flag,
    user_id: id,
    institution: text,
  },
);
export interface Report extends Read<typeof report> {}

/** What the map needs of a report. It gets thousands, so nothing else is read. */
export const reportOnMap = record({ id }, { lat: number, lng: number, category_parent: text });
export interface ReportOnMap extends Read<typeof reportOnMap> {}

/** The picture of its category. */
export const iconOf = ({ category_id }: Report) => applyFillingCategory({ category_id }).category_icon_png;

/** A kind of fault within a category. */
export const kind = record({ id, title: text }, { parent: text });

export type ReportCategory = ReturnType<typeof getFillingsCategories>[number];

export const locationOf = ({ lat = Number.NaN, lng = Number.NaN }: ReportOnMap) => ({
  latitude: lat,
  longitude: lng,
});

/** A report without a place can't be shown on a map. */
export const isPlaced = ({ lat, lng }: ReportOnMap) => lat !== undefined && lng !== undefined;
