/*
 * Lays out the choices in a horizontal row and shows a loader over the one being performed. The
 * selection belongs to the parent: a press runs `onSelect`, and the mark moves once the parent
 * passes another `selectedIndex`. The component's own state is just the index of the busy choice,
 * which `select` sets before the promise and clears after it.
 */
import { type ReactNode, useState } from "react";
import { ScrollView, type StyleProp, type TextStyle, View, type ViewStyle } from "react-native";
import { Loader } from "../../../src/kit/Loader";
import { Text } from "../../../src/kit/Text";
import { Touchable } from "../../../src/kit/Touchable";
import { StyleSheet } from "../../../src/theme/StyleSheet";

export interface FoodHorizontalSelectorProps<Choice> {
  data: readonly Choice[];
  renderItem: (choice: Choice, isSelected: boolean) => ReactNode;
  /**
   * Used as the React key, so it must differ between the choices of one list.
   */
  keyExtractor: (choice: Choice) => string;
  /** Outside of the list for none. */
  selectedIndex: number;
  /** Performs the choice, which shows a loader until then. */
  onSelect: (choice: Choice) => Promise<unknown>;
  /**
   * Stops presses like `blocked`, but adds no fading here.
   */
  disabled?: boolean;
  /** Disabled for a reason that stays: the choices fade. */
  blocked?: boolean;
  description?: string;
  /**
   * Gets the index from 0 and the length of `data`, so the last of three is called with 2 and 3.
   * Its result overrides the base and edge styles, and is itself overridden by the selected and
   * blocked ones.
   */
  itemStyle?: (index: number, count: number) => StyleProp<ViewStyle>;
  itemSelectedStyle?: StyleProp<ViewStyle>;
  descStyle?: StyleProp<TextStyle>;
}

/** One of a few choices, side by side, with a line about them. */
export function FoodHorizontalSelector<Choice>(props: FoodHorizontalSelectorProps<Choice>) {
  const { data, renderItem, keyExtractor, selectedIndex, onSelect, disabled, blocked, description } = props;
  const { itemStyle, itemSelectedStyle, descStyle } = props;
  // Undefined while nothing runs. It is compared with `===` further down, as index 0 is a valid
  // busy choice.
  const [busyIndex, setBusyIndex] = useState<number>();

  const select = async (choice: Choice, index: number) => {
    setBusyIndex(index);
    // A rejection is swallowed, so the loader goes away after a failure too. Nothing is shown
    // about it here; `onSelect` has to tell the customer itself.
    await onSelect(choice).catch(() => undefined);
    setBusyIndex(undefined);
  };

  return (
    <View>
      <ScrollView
        horizontal
        bounces={false}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.list}
      >
        {data.map((choice, index) => {
          // An index such as -1 equals none of the positions, so no choice is marked.
          const isSelected = index === selectedIndex;
          return (
            <Touchable
              key={keyExtractor(choice)}
              accessibilityLabel={undefined}
              accessibilityRole="radio"
              aria-checked={isSelected}
              disabled={disabled || blocked}
              onPress={() => void select(choice, index)}
              style={[
                styles.item,
                index === 0 && styles.first,
                index === data.length - 1 && styles.last,
                itemStyle?.(index, data.length),
                isSelected && [styles.selected, itemSelectedStyle],
                blocked && styles.blocked,
              ]}
            >
              {renderItem(choice, isSelected)}
              {busyIndex === index && (
                <View style={styles.veil}>
                  <Loader size={20} />
                </View>
              )}
            </Touchable>
          );
        })}
      </ScrollView>
      {description ? (
        <Text style={[styles.description, blocked && styles.blocked, descStyle]}>{description}</Text>
      ) : null}
    </View>
  );
}

/**
 * `flexGrow` lets a few choices sit centred, while more than fit can scroll. A single choice is
 * both first and last and gets both outer margins. The `overflow` of `item` clips the veil to its
 * rounded corners.
 */
const styles = StyleSheet.create({
  list: { flexGrow: 1, justifyContent: "center" },
  item: {
    marginStart: 8,
    paddingHorizontal: 10,
    paddingVertical: 8,
    overflow: "hidden",
    borderWidth: 1,
    borderRadius: 12,
    borderColor: "$foodLightGray",
    backgroundColor: "$foodLightGray",
  },
  first: { marginStart: 20 },
  last: { marginEnd: 16 },
  selected: { borderColor: "$accentColor", backgroundColor: "$whiteColor" },
  blocked: { opacity: 0.3 },
  veil: {
    position: "absolute",
    top: 0,
    bottom: 0,
    start: 0,
    end: 0,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "#FFFFFF80",
  },
  description: {
    marginTop: 10,
    marginHorizontal: 20,
    textAlign: "center",
    fontSize: "$appFontFootnote",
    color: "$steelColor",
  },
});
