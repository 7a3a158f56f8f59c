/*
 * Wraps its children in a padded white band with an optional header line; the blocks of the order
 * page use it as their outer frame, so the spacing between matters is set in one place.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { Text } from "../../../../src/kit/Text";
import { StyleSheet } from "../../../../src/theme/StyleSheet";

interface Props {
  /**
   * Without it, or with an empty one, the whole header line is left out, and `note` with it.
   */
  title?: string;
  /** At the other end of the title's line. */
  note?: string;
  children: ReactNode;
}

/** One matter of the page, on a white band of its own. */
export const Block = ({ title, note, children }: Props) => (
  <View style={styles.block}>
    {title ? (
      <View style={styles.header}>
        <Text accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
        {note ? <Text style={styles.note}>{note}</Text> : null}
      </View>
    ) : null}
    {children}
  </View>
);

const styles = StyleSheet.create({
  block: { gap: 16, marginBottom: 10, padding: "$edgeSpacing", backgroundColor: "$whiteColor" },
  header: { flexDirection: "row", alignItems: "baseline", justifyContent: "space-between", gap: 12 },
  title: { flexShrink: 1, fontSize: 17, fontWeight: "bold", color: "$foodChineseBlack" },
  note: { fontSize: 13, color: "$foodSlateGray" },
});
