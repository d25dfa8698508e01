import { useLang } from "@/services/context";

/** Names the month of a day: "Marzec 2026". */
export function useMonthName() {
  const { t } = useLang("common");
  return (day: string) => `${t("month_names")[Number(day.slice(5, 7)) - 1]} ${day.slice(0, 4)}`;
}

/** Names a day without its year: "14 Marca". */
export function useDayName() {
  const { t } = useLang("common");
  return (day: string) => `${Number(day.slice(8))} ${t("month_names_gen")[Number(day.slice(5, 7)) - 1]}`;
}
