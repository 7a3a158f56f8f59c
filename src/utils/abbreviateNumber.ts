import { amountOf } from "./amountOf";

const steps = [
  [1e6, "M"],
  [1e3, "K"],
] as const;

/** 999, 1K, 1.2K, 35K, 1.1M: a count where there is little room. Cut, not rounded: it never promises more. */
export function abbreviateNumber(said?: number | string): string {
  const count = amountOf(said);
  const [size, unit] = steps.find(([least]) => count >= least) ?? [1, ""];
  const value = count / size;
  return `${value < 10 ? Math.floor(value * 10) / 10 : Math.floor(value)}${unit}`;
}
