import { Common } from "@/common";
import { type Translator, translateBackendError } from "@/i18n";
import { replyData } from "@/services/http";
import { refusalText } from "@/services/refusal";
import type { LatLng } from "@/ui/map";
import { renewReports } from "../queries";

type Id = number | string;

/**
 * A report reaches the city in three stages: the place, which gives it its number, each photo by itself, and the words,
 * which complete it. A report that was never completed doesn't count.
 */
export async function register(
  t: Translator,
  categoryId: Id,
  typeId: Id,
  { latitude, longitude }: LatLng,
  address: string,
): Promise<{ id?: Id; message?: string }> {
  const failed = (key: string) => ({ message: t.text(key, "alerts") });
  try {
    const place = { lat: latitude, lng: longitude, address };
    const info = replyData(await Common.API.fillings.preAdd({ categoryId, typeId, ...place }))?.info;
    if (!info) return failed("FILLING_PREADD_NETWORK_UKNOWN_ERROR");
    return info.error ? { message: translateBackendError(t, info.error) } : { id: info.id };
  } catch (failure) {
    const message = refusalText(t, failure);
    return message ? { message } : failed("FILLING_PREADD_NETWORK_FAILED_ERROR");
  }
}

/**
 * Each request waits for the answer to the last one. After a failure it all begins again with the first photo, under the
 * same number, so that it stays one report. Gives the key of what the person is told.
 */
export async function complete(
  id: Id,
  pictures: readonly string[],
  text: string,
  onSent: (count: number) => void,
): Promise<{ isDone: boolean; message: string }> {
  const unknown = { isDone: false, message: "FILLING_ADD_NETWORK_UKNOWN_ERROR" };
  const { addPicture, completeAdd } = Common.API.fillings;
  try {
    for (const [index, picture] of pictures.entries()) {
      if (!replyData(await addPicture({ id, number: index + 1, picture }))?.info) return unknown;
      onSent(index + 1);
    }
    const info = replyData(await completeAdd({ id, text }))?.info;
    if (!info) return unknown;
    renewReports();
    const mayGoOn = info.left_to_submit > 0;
    return { isDone: true, message: mayGoOn ? "FILLING_ADD_SUCCESS" : "FILLING_ADD_SUCCESS_EXTENDED" };
  } catch {
    return { isDone: false, message: "FILLING_ADD_NETWORK_FAILED_ERROR" };
  }
}
