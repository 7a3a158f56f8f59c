/*
 * Shows the current choice as a one-line field and opens the full list in an overlay. The field
 * keeps no selection of its own: `selectedValue` and `displayValue` come from the owner, and
 * `onChange` is handed to the overlay, which calls it with the record and its index. The field
 * therefore shows a new choice only when the owner renders it with new props.
 */
import { type ReactNode, useRef } from "react";
import type { StyleProp, TextStyle, ViewStyle } from "react-native";
import { platform } from "../../../platform";
import { Image, type ImageSource } from "../../../src/kit/Image";
import { Text } from "../../../src/kit/Text";
import { Touchable } from "../../../src/kit/Touchable";
import { mayOpen } from "../../../src/navigation/oneAtATime";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../src/theme/ThemeManager";

export interface DailyPickerProps<Choice> {
  title: string;
  data: readonly Choice[];
  selectedValue?: Choice | null;
  /** What the field shows; without it there is no field. */
  displayValue?: string;
  /**
   * Draws a row of the overlay; the field itself shows `displayValue`.
   */
  renderItem: (choice: Choice) => ReactNode;
  onChange: (choice: Choice, index: number) => void;
  /** Without it, the very record of `data` is the choice. */
  keyGetter?: (choice: Choice | null | undefined) => unknown;
  infoText?: string;
  rowStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  icon?: () => ImageSource;
  dropDownIcon?: () => ImageSource;
}

/** One choice of a few, in one line; a press opens them all. */
export function DailyPicker<Choice>(props: DailyPickerProps<Choice>) {
  const { title, data, selectedValue, displayValue, renderItem, onChange, keyGetter, infoText } = props;
  const { icon, dropDownIcon = ThemeManager.icons.dailyArrowDownBlack } = props;
  // Not attached to a view: the ref object stays the same from render to render, and `mayOpen`
  // gets it on each press.
  const field = useRef(undefined);
  // Has to stay below `useRef`, because `displayValue` may come and go between renders and a hook
  // must not be skipped.
  if (!displayValue) return null;
  const showPickerOverlay = () => {
    // Comes before everything else, so that a press which is turned down opens no second overlay.
    if (!mayOpen(field)) return;
    // Both sides of the search go through the same function, so a copy with an equal key is still
    // found. With the keys `late` and `broken`, a selected `broken` gives 1, and a selection whose
    // key is in neither gives -1. `indexOf` compares strictly, so keys that are objects match only
    // if they are the same object.
    const keyOf = keyGetter ?? ((choice: Choice | null | undefined): unknown => choice);
    void platform.navigation.showOverlay({
      component: {
        name: "zarn.DailyPickerScreen",
        passProps: {
          title,
          data,
          selectedValue,
          renderItem,
          onChange,
          keyGetter,
          infoText,
          initialIndex: data.map(keyOf).indexOf(keyOf(selectedValue)),
          rowStyle: props.rowStyle,
        },
        options: {
          overlay: { handleKeyboardEvents: true },
          layout: { componentBackgroundColor: "transparent" },
        },
      },
    });
  };
  return (
    <Touchable
      accessibilityLabel={displayValue === title ? title : `${title}: ${displayValue}`}
      onPress={showPickerOverlay}
      style={[styles.row, props.style]}
    >
      {typeof icon === "function" ? <Image source={icon()} style={styles.icon} /> : null}
      <Text numberOfLines={1} style={[styles.text, props.textStyle]}>
        {displayValue}
      </Text>
      <Image source={dropDownIcon()} style={styles.arrow} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 8, minHeight: 48, paddingHorizontal: 16 },
  icon: { width: 20, height: 20 },
  text: { flex: 1, fontWeight: "bold" },
  arrow: { width: 14, height: 14 },
});
