import { formatDate } from "../../../src/i18n/formatDate";

/** "Jan 5 2024 at 03:45 PM" */
export const formatTo12Hours = (date: string | number | Date): string =>
  formatDate(date, "MMM D YYYY [at] hh:mm A");
