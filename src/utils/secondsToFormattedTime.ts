/*
 * Writes a number of seconds as clock time, by formatting the moment that many seconds after the
 * epoch.
 */
import dayjs from "dayjs";
import utc from "dayjs/plugin/utc";

// In UTC the epoch is midnight; a local zone would add its offset to the hours.
dayjs.extend(utc);

/**
 * What the pattern leaves out is lost, and hours start again at 0 after 24.
 */
export function secondsToFormattedTime(seconds: number, pattern = "mm:ss"): string {
  return dayjs.utc(seconds * 1000).format(pattern);
}
