import { randomInt } from "node:crypto";

const won = new Map<string, { offer: string; until: number }>();

/** A code of the winner's own, for an offer that the shops know by another. */
export function winCode(offer: string, until: number): string {
  const code = `WIN${randomInt(100_000, 1_000_000)}`;
  if (won.has(code)) return winCode(offer, until);
  won.set(code, { offer, until });
  return code;
}

/** The offer that a code stands for. */
export const offerOf = (code: string): string => won.get(code)?.offer ?? code;

export const isExpired = (code: string): boolean => (won.get(code)?.until ?? Infinity) < Date.now();
