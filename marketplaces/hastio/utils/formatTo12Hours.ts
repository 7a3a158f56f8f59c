import dayjs from "dayjs";

/** "Jan 5 2024 at 03:45 PM", in English everywhere. */
export function formatTo12Hours(date: string | number | Date): string {
  const time = dayjs(date);
  return time.isValid() ? time.locale("en").format("MMM D YYYY [at] hh:mm A") : "";
}
