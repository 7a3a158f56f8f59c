/*
 * Lays out a member's invitation figures as rows of coloured tiles. The rows describe the tiles'
 * looks and give a key for each, while the figures come separately; the key is followed as a
 * dotted path into them to find the number to show.
 */
import { View } from "react-native";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { StyleSheet } from "../../theme/StyleSheet";
import { isRecord } from "../../utils/isRecord";
import { present } from "../../utils/present";
import type { VIPReferralStat, VIPReferralsPage } from "../TouchpointPages";

/** The value behind "friends.joined". */
export function valueAt(values: unknown, path = ""): string {
  // For "friends.joined" and { friends: { joined: 3 } } the steps give { joined: 3 }, then 3, then
  // "3". A missing step makes the rest undefined and the result empty. Checking own properties
  // keeps inherited names such as "constructor" out.
  const value = path
    .split(".")
    .reduce<unknown>(
      (inner, name) => (isRecord(inner) && Object.hasOwn(inner, name) ? inner[name] : undefined),
      values,
    );
  // Zero is a number and shows as "0"; objects, booleans and null show as nothing.
  return typeof value === "string" || typeof value === "number" ? String(value) : "";
}

interface Props {
  rows: NonNullable<VIPReferralsPage["stats"]>["rows"];
  values: VIPReferralsPage["dynamicData"];
}

const Tile = ({ stat, value }: { stat: VIPReferralStat; value: string }) => {
  const { title, iconUrl, borderColor, backgroundColor } = stat;
  return (
    <View style={[styles.tile, { borderColor, backgroundColor }]}>
      <View style={[styles.pill, { backgroundColor: borderColor }]}>
        <Image source={iconUrl} resizeMode="contain" style={styles.icon} />
      </View>
      <Text allowFontScaling style={styles.title}>
        {title}
      </Text>
      <Text allowFontScaling style={styles.value}>
        {value}
      </Text>
    </View>
  );
};

/** How far a member has come with inviting. */
export const Stats = ({ rows, values }: Props) =>
  present(rows).map((row, index) => (
    <View key={index} style={styles.row}>
      {present(row).map((stat, position) => (
        <Tile key={position} stat={stat} value={valueAt(values, stat.key)} />
      ))}
    </View>
  ));

/**
 * The pill's top of -12 is half its height of 24, so it straddles the tile's upper edge, and the
 * row's margin of 12 leaves room for it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: 8, marginTop: 12 },
  tile: {
    flex: 1,
    alignItems: "center",
    gap: 4,
    paddingTop: 20,
    paddingBottom: 12,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderRadius: 12,
  },
  pill: {
    position: "absolute",
    top: -12,
    width: 40,
    height: 24,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 12,
  },
  icon: { width: 18, height: 18 },
  title: { textAlign: "center", fontSize: 13, lineHeight: 18 },
  value: { fontSize: 32, lineHeight: 40, fontWeight: "bold" },
});
