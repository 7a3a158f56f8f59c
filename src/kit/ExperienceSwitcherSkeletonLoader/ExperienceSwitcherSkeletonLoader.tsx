/*
 * Draws a placeholder row for the countries that have one, and nothing for another or a missing
 * country code. The rows are built once, when the module loads.
 */
import type { ViewStyle } from "react-native";
import { NewLoadingState, type SkeletonRow } from "../NewLoadingState";
import { blocks } from "../NewLoadingState/blocks";

const row: ViewStyle = { flexDirection: "row", width: "100%", marginTop: 10, paddingHorizontal: 15 };
const tile = { height: 74, borderRadius: 10, marginEnd: 8 };

/**
 * The undefined in the value type makes the compiler insist on a check for codes without a row.
 */
const switchers: Record<string, SkeletonRow | undefined> = {
  AE: blocks(5, { ...tile, width: 75 }, { ...row, marginBottom: 5 }),
  SA: blocks(4, { ...tile, width: 90 }, { ...row, marginBottom: 15 }),
};

/** The row of marketplaces, as many as the country has. */
export function ExperienceSwitcherSkeletonLoader({ countryCode }: { countryCode?: string }) {
  const switcher = countryCode && switchers[countryCode];
  return switcher ? <NewLoadingState skeletonArray={[switcher]} /> : null;
}
