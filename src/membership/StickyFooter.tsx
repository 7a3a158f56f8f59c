import type { ReactNode } from "react";
import { View } from "react-native";
import { SafeArea } from "../device/SafeArea";
import { StyleSheet } from "../theme/StyleSheet";

/** What a screen of the membership wants to be pressed, always in reach. */
export const StickyFooter = ({ children }: { children: ReactNode }) => (
  <View style={styles.footer}>{children}</View>
);

const styles = StyleSheet.create({
  footer: {
    gap: 10,
    paddingTop: 16,
    paddingHorizontal: 16,
    paddingBottom: () => (SafeArea.isRequired() ? "$safeAreaBottomSpacing" : "$edgeSpacing"),
    borderTopStartRadius: 16,
    borderTopEndRadius: 16,
    backgroundColor: "$whiteColor",
    boxShadow: "0 -4px 12px rgba(27, 36, 64, 0.12)",
  },
});
