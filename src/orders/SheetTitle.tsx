/*
 * Gives the sheets of orders a bold title that screen readers announce as a header.
 */
import type { ReactNode } from "react";
import { Text } from "../kit/Text";
import { StyleSheet } from "../theme/StyleSheet";

export const SheetTitle = ({ children }: { children: ReactNode }) => (
  <Text accessibilityRole="header" style={styles.title}>
    {children}
  </Text>
);

const styles = StyleSheet.create({ title: { paddingVertical: 16, fontSize: 19, fontWeight: "bold" } });
