/*
 * Draws the grey outline of the home page from a fixed list of rows, handed to the general loading
 * view.
 */
import type { ViewStyle } from "react-native";
import { NewLoadingState, type SkeletonRow } from "../NewLoadingState";
import { blocks } from "../NewLoadingState/blocks";

const sides = { marginHorizontal: 15 };
/**
 * A row across the page, with only its distance from the one above left open.
 */
const across = (marginTop: number): ViewStyle => ({
  flexDirection: "row",
  width: "100%",
  marginTop,
  ...sides,
});
/**
 * Takes 75 + 15 = 90 across, and a name takes 10 + 55 + 25 = 90 too, so each name stays centred
 * under its circle. Change them together.
 */
const circle = { width: 75, height: 75, borderRadius: 40, marginEnd: 15 };
const name = { width: 55, height: 15, borderRadius: 40, marginStart: 10, marginEnd: 25 };

const home: readonly SkeletonRow[] = [
  blocks(1, { height: 235 }),
  blocks(1, { height: 75 }, { marginTop: 5, ...sides }),
  blocks(5, circle, across(25)),
  blocks(5, name, across(10)),
  blocks(5, circle, across(20)),
  blocks(5, name, across(10)),
  blocks(1, { width: 50, height: 5, alignSelf: "center", borderRadius: 40 }, { marginTop: 15 }),
  blocks(1, { height: 75 }, { marginTop: 15, ...sides }),
];

/** Banner, categories and the first row of the home page. */
export const HomeScreenSkeletonLoader = () => <NewLoadingState skeletonArray={home} />;
