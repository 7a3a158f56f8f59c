import type { ReactNode } from "react";
import { View } from "react-native";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";

/** The top of a search screen, in the place of its bar. */
export const Header = ({ children }: { children?: ReactNode }) => (
  <View style={[styles.header, { paddingTop: ThemeManager.metrics.statusBarHeight() + 8 }]}>{children}</View>
);

const styles = StyleSheet.create({
  header: {
    paddingBottom: 8,
    paddingHorizontal: "$edgeSpacing",
    backgroundColor: "$whiteColor",
  },
});
