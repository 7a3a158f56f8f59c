/*
 * Provides the bar at the bottom of grocery screens and the button that goes with it, so that they
 * look alike from screen to screen.
 */
import type { ReactNode } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { PrimaryButton, type PrimaryButtonProps } from "../../src/kit/PrimaryButton";
import { StyleSheet } from "../../src/theme/StyleSheet";

interface Props {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** The lower edge of a grocery screen, with the ways on. */
export const ScreenFooter = ({ children, style }: Props) => (
  <View style={[styles.footer, style]}>{children}</View>
);

/**
 * The caller's style comes last, so it can override the height and the corners.
 */
export const GroceryButton = (props: PrimaryButtonProps) => (
  <PrimaryButton {...props} style={[buttonStyles.button, props.style]} />
);

/** For the buttons of shared forms, too. */
export const buttonStyles = StyleSheet.create({ button: { minHeight: 48, borderRadius: 8 } });

/**
 * The lower padding adds 12 to the safe area, which keeps the buttons clear of the system's own
 * edge.
 */
const styles = StyleSheet.create({
  footer: {
    gap: 10,
    paddingHorizontal: "$edgeSpacing",
    paddingTop: 12,
    paddingBottom: "$safeAreaBottomSpacing + 12",
    borderTopWidth: 1,
    borderTopColor: "$borderColor",
    backgroundColor: "$whiteColor",
  },
});
