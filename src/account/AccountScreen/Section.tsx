/*
 * Draws a card with a title marked as a header for screen readers, and places the given rows below
 * it in their order.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { Text } from "../../kit/Text";
import { styles } from "./styles";

/** Rows of the menu under their title. */
export function Section({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View style={styles.card}>
      <Text allowFontScaling accessibilityRole="header" style={styles.sectionTitle}>
        {title}
      </Text>
      {children}
    </View>
  );
}
