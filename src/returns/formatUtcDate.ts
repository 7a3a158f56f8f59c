import dayjs from "dayjs";
import utc from "dayjs/plugin/utc";
import { formatDate } from "../i18n/formatDate";

dayjs.extend(utc);

/** The day on which something happened for the shop, wherever the customer is. */
export const formatUtcDate = (time: string | undefined): string => formatDate(dayjs.utc(time ?? null));
