import dayjs from "dayjs";

export function formatDate(date: string | number | Date | null | undefined, pattern = "MMM D, YYYY"): string {
  const day = dayjs(date ?? null);
  return day.isValid() ? day.format(pattern) : "";
}
