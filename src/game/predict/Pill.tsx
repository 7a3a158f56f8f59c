/*
 * Draws a coloured capsule with a short text, as a button when onPress is given and as a plain
 * view otherwise. Both forms share the same styles and the optional element behind the text.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { StyleSheet } from "../../theme/StyleSheet";
import { colours } from "../shell/colours";
import { ZURButton } from "../shell/ZURButton";
import { ZURText } from "../shell/ZURText";

interface Props {
  /**
   * Each value is also a key of the styles below, which is how styles[look] finds the background;
   * a new look needs an entry there.
   */
  look: "predicted" | "notPredicted" | "open" | "won" | "lost";
  text: string;
  onPress?: () => void;
  renderAfter?: () => ReactNode;
}

/** What has become of a prediction. */
export function Pill({ look, text, onPress, renderAfter }: Props) {
  // Black text is for "open" alone, which stands on yellow; coming second in the list, it
  // overrides the white.
  const textStyle = [styles.text, look === "open" && styles.dark];
  if (onPress) {
    return (
      <ZURButton
        title={text}
        onPress={onPress}
        renderAfter={renderAfter}
        style={[styles.pill, styles[look]]}
        titleStyle={textStyle}
      />
    );
  }
  return (
    <View style={[styles.pill, styles[look]]}>
      <ZURText weight="semibold" numberOfLines={1} style={textStyle}>
        {text}
      </ZURText>
      {renderAfter?.()}
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    height: 32,
    maxWidth: "100%",
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    paddingHorizontal: 16,
    borderRadius: 16,
  },
  predicted: { backgroundColor: "#AB4EE0" },
  notPredicted: { backgroundColor: "$zarnSystemOrange" },
  open: { backgroundColor: "$yellowColor" },
  won: { backgroundColor: colours.green },
  lost: { backgroundColor: colours.red },
  text: { flexShrink: 1, fontSize: 13, fontWeight: "600", textTransform: "uppercase", color: "$whiteColor" },
  dark: { color: "$blackColor" },
});
