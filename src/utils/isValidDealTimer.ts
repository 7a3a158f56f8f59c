import dayjs from "dayjs";
import utc from "dayjs/plugin/utc";

dayjs.extend(utc);

/** Whether a countdown to this time still runs. A time without a zone is UTC. */
export function isValidDealTimer(end: string | number | null | undefined): boolean {
  const time = end ? dayjs.utc(end) : undefined;
  return time?.isValid() === true && time.isAfter(dayjs.utc().startOf("second"));
}
