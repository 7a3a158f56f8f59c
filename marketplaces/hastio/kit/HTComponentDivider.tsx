/*
 * Draws a flat coloured strip; customStyle comes last and can change its height or colour.
 */
import { type StyleProp, View, type ViewStyle } from "react-native";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { HTColors } from "../theme/tokens";

/** The band between two sections of a screen. */
export const HTComponentDivider = ({ customStyle }: { customStyle?: StyleProp<ViewStyle> }) => (
  <View style={[styles.band, customStyle]} />
);

/**
 * Stretching spans the parent's width in a column without measuring it.
 */
const styles = StyleSheet.create({
  band: { alignSelf: "stretch", height: 1.5, backgroundColor: HTColors.backgroundCanvas },
});
