import { requests, type WhenFocused } from "./client";

export const cards = {
  getJTRQRSVG: (whenFocused: WhenFocused) =>
    requests.get(whenFocused, "/cards/jtr_ticket_qr_code_detailed_svg?force_key=1"),
};
