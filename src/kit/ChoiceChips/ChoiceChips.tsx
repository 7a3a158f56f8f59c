/*
 * Lays choices out as a horizontal row of radio chips. The caller owns the chosen value and passes
 * it in; a press only runs onChoose, and the mark moves when a new chosen comes back. The
 * component itself keeps one thing, the choice whose promise is pending, and veils that chip with
 * a loader.
 */
import { type ReactNode, useState } from "react";
import { ScrollView, type StyleProp, View, type ViewStyle } from "react-native";
import { fill } from "../../theme/fill";
import { StyleSheet } from "../../theme/StyleSheet";
import { Loader } from "../Loader";
import { Touchable } from "../Touchable";

export interface ChoiceChipsProps<Choice> {
  choices: readonly Choice[];
  /**
   * Must differ between choices, as it becomes the React key.
   */
  keyOf: (choice: Choice) => string;
  renderChoice: (choice: Choice, isChosen: boolean) => ReactNode;
  /** Undefined for none of them. */
  chosen: Choice | undefined;
  /** Performs the choice, whose chip shows a loader until then. */
  onChoose: (choice: Choice) => Promise<unknown>;
  isDisabled?: boolean;
  /** What is said of them all. */
  accessibilityLabel: string;
  /**
   * Applied before the chosen style, whose border and background colours therefore win.
   */
  chipStyle?: StyleProp<ViewStyle>;
}

/** One of a few choices, side by side from edge to edge of the screen. */
export function ChoiceChips<Choice>(props: ChoiceChipsProps<Choice>) {
  const { choices, keyOf, renderChoice, chosen, onChoose, isDisabled, accessibilityLabel, chipStyle } = props;
  const [busy, setBusy] = useState<Choice>();
  const choose = async (choice: Choice) => {
    setBusy(choice);
    // A rejection is swallowed so that the loader goes away after a failure too; a caller that
    // wants to show the error must do so inside onChoose.
    await onChoose(choice).catch(() => undefined);
    setBusy(undefined);
  };
  return (
    <ScrollView
      horizontal
      bounces={false}
      showsHorizontalScrollIndicator={false}
      accessibilityRole="radiogroup"
      accessibilityLabel={accessibilityLabel}
      contentContainerStyle={styles.row}
    >
      {choices.map((choice) => {
        // Compared by identity: an object with equal fields that is not the one in choices leaves
        // every chip unmarked.
        const isChosen = choice === chosen;
        return (
          <Touchable
            key={keyOf(choice)}
            accessibilityLabel={undefined}
            accessibilityRole="radio"
            aria-checked={isChosen}
            disabled={isDisabled}
            onPress={() => void choose(choice)}
            style={[styles.chip, chipStyle, isChosen && styles.chosen]}
          >
            {renderChoice(choice, isChosen)}
            {busy === choice ? (
              <View style={[fill, styles.veil]}>
                <Loader size={20} />
              </View>
            ) : null}
          </Touchable>
        );
      })}
    </ScrollView>
  );
}

/**
 * The row grows to the full width to centre a few chips and scrolls when they need more. Hidden
 * overflow clips the veil to the chip's rounded corners.
 */
const styles = StyleSheet.create({
  row: { flexGrow: 1, justifyContent: "center", gap: 8, paddingHorizontal: "$edgeSpacing" },
  chip: {
    minHeight: 40,
    alignItems: "center",
    justifyContent: "center",
    paddingHorizontal: 10,
    overflow: "hidden",
    borderWidth: 1,
    borderRadius: 12,
    borderColor: "$zarnGrey4",
    backgroundColor: "$zarnGrey4",
  },
  chosen: { borderColor: "$accentColor", backgroundColor: "$whiteColor" },
  veil: { alignItems: "center", justifyContent: "center", backgroundColor: "#FFFFFF80" },
});
