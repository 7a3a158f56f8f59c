import type { TimeLeft } from "../../utils/Timer";

export type Unit = keyof TimeLeft;

export interface UnitOptions {
  disableDays?: boolean;
  disableHours?: boolean;
  disableMinutes?: boolean;
  disableSeconds?: boolean;
  /** Days are counted into the hours. */
  convertDaysToHours?: boolean;
  only2Units?: boolean;
}

const seconds: Record<Unit, number> = { days: 86400, hours: 3600, minutes: 60, seconds: 1 };
const units: readonly Unit[] = ["days", "hours", "minutes", "seconds"];

/** What is left, in the units that are shown. A larger unit that is left out counts into the next one. */
export function unitsOf(left: TimeLeft, options: UnitOptions): { unit: Unit; count: number }[] {
  const isOff: Record<Unit, boolean | undefined> = {
    days: options.disableDays || options.convertDaysToHours,
    hours: options.disableHours,
    minutes: options.disableMinutes,
    seconds: options.disableSeconds,
  };
  let rest = units.reduce((sum, unit) => sum + left[unit] * seconds[unit], 0);
  const shown = units
    .filter((unit) => !isOff[unit])
    .map((unit) => {
      const count = Math.floor(rest / seconds[unit]);
      rest -= count * seconds[unit];
      return { unit, count };
    });
  if (!options.only2Units) return shown;
  const first = shown.findIndex(({ count }) => count > 0);
  const start = first < 0 ? shown.length - 2 : Math.min(first, shown.length - 2);
  return shown.slice(Math.max(0, start)).slice(0, 2);
}
