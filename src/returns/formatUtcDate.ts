import dayjs from "dayjs";
import utc from "dayjs/plugin/utc";

dayjs.extend(utc);

/** The day on which something happened for the shop, wherever the customer is. */
export const formatUtcDate = (time: string | undefined): string => {
  const day = dayjs.utc(time ?? null);
  return day.isValid() ? day.format("MMM D, YYYY") : "";
};
