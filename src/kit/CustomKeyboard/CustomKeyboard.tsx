/*
 * Draws a pad of four rows that edits a text it does not hold. `press` works out the next text
 * from `value` and hands it to `onChangeHandler`; the owner must pass it back for the next press
 * to build on it. `drawKey` decides what each cell shows. The pad does not check the amount, so
 * texts such as "05" and "." reach the owner.
 */
import { I18nManager, View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { ContainerLoadingPlaceholder } from "../ContainerLoadingPlaceholder";
import { Image } from "../Image";
import { Text } from "../Text";
import { Touchable } from "../Touchable";

export interface CustomKeyboardProps {
  /** What was typed so far. */
  value: string;
  /** Gets the text after each press, also where it stays the same. */
  onChangeHandler: (value: string) => void;
  /**
   * Without it the cell of the point stays empty.
   */
  hasDecimal?: boolean;
  /** No more digits; those that are there can still be taken back. */
  disabled?: boolean;
  /**
   * Puts a placeholder in every cell, that of the point too, so there is nothing to press.
   */
  isLoading?: boolean;
}

/**
 * Each entry is the label, the typed character and a React key at once, and the first of a row is
 * the row's key, so they must differ. Only "⌫" is never added to the text.
 */
const rows = [
  ["1", "2", "3"],
  ["4", "5", "6"],
  ["7", "8", "9"],
  [".", "0", "⌫"],
];

/** A pad of keys for an amount. Each keeps its place in both reading directions. */
export function CustomKeyboard(props: CustomKeyboardProps) {
  const { value, onChangeHandler, hasDecimal = false, disabled = false, isLoading = false } = props;
  const press = (key: string) => {
    // Comes before the check of `disabled`, so a full amount can be shortened. On an empty text
    // `slice` gives "" again.
    if (key === "⌫") return onChangeHandler(value.slice(0, -1));
    if (disabled) return;
    // "12" and a point make "12.", but "1.2" and a point stay "1.2".
    onChangeHandler(key === "." && value.includes(".") ? value : value + key);
  };
  const drawKey = (key: string) => {
    if (isLoading) return <ContainerLoadingPlaceholder width={30} height={30} styles={styles.placeholder} />;
    // Only the key is left out; its cell remains, which keeps 0 in the middle column.
    if (key === "." && !hasDecimal) return null;
    // Keyboard events call this key "Backspace", so the `testID` uses that name and not the sign.
    const isBackspace = key === "⌫";
    return (
      <Touchable
        accessibilityLabel={isBackspace ? I18n.t("keypad_delete") : key}
        // A real keyboard presses it, too.
        testID={`keypad-${isBackspace ? "Backspace" : key}`}
        disabled={disabled && /\d/.test(key)}
        onPress={() => press(key)}
        style={styles.key}
      >
        {isBackspace ? (
          <Image source={ThemeManager.icons.backspaceBlack()} style={styles.icon} />
        ) : (
          <Text style={[styles.label, disabled && /\d/.test(key) && styles.disabled]}>{key}</Text>
        )}
      </Touchable>
    );
  };
  return (
    <View>
      {rows.map((keys) => (
        <View key={keys[0]} style={styles.row}>
          {keys.map((key) => (
            <View key={key} style={styles.cell}>
              {drawKey(key)}
            </View>
          ))}
        </View>
      ))}
    </View>
  );
}

/**
 * Picks a measure by the screen. The height is tested first, so a wide but low screen still gets
 * `least`. A screen of 390 by 800 gets `large`, one of 390 by 700 gets `small`, which makes its
 * cells 56 high.
 */
const byRoom = (large: number, small: number, least: number) => () => {
  const { screenWidth, screenHeight } = ThemeManager.metrics;
  if (screenHeight() < 600) return least;
  return screenWidth() >= 390 && screenHeight() >= 740 ? large : small;
};

const styles = StyleSheet.create({
  row: { flexDirection: () => (I18nManager.isRTL ? "row-reverse" : "row") },
  cell: {
    width: "33.33%",
    height: byRoom(74, 56, 44),
    paddingVertical: byRoom(20, 6, 0),
    alignItems: "center",
    justifyContent: "center",
  },
  key: { minWidth: 64, minHeight: 44, alignItems: "center", justifyContent: "center" },
  label: { fontSize: 26, fontWeight: "700", color: "$charcoalGreyColor" },
  disabled: { opacity: 0.3 },
  icon: { width: 26, height: 26 },
  placeholder: { borderRadius: 15 },
});
