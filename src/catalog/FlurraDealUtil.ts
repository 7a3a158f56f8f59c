import dayjs from "dayjs";

/** Deals that open at a set time. */
export const FlurraDealUtil = {
  /** Locked until its start, as long as there is something to sell. A start that can't be read locks nothing. */
  isLocked(start?: string | null, totalUnits = 0, unitsLeft = 0): boolean {
    return Boolean(start) && dayjs(start).isAfter(dayjs()) && totalUnits > 0 && unitsLeft > 0;
  },
};
