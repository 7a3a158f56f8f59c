/*
 * Sets a block apart with a line above it, then shows a heading, a subtitle and the children that
 * the caller passes. It keeps no state, and the children follow the subtitle at the same gap as
 * the subtitle follows the heading.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { Text } from "../kit/Text";
import { StyleSheet } from "../theme/StyleSheet";

interface Props {
  title: string;
  subtitle: string;
  children: ReactNode;
}

/** What else of the order waits for a word. */
export const MoreToReview = ({ title, subtitle, children }: Props) => (
  <View style={styles.block}>
    <Text accessibilityRole="header" style={styles.title}>
      {title}
    </Text>
    <Text style={styles.subtitle}>{subtitle}</Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  block: { gap: 10, paddingTop: 18, borderTopWidth: 1, borderColor: "$borderColor" },
  title: { fontSize: 16, fontWeight: "bold" },
  subtitle: { color: "$steelColor" },
});
