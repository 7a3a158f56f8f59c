/*
 * Draws the chosen text with an arrow and lets the user choose another. The parent owns the value:
 * a choice goes out through `onChange` and shows once it comes back as `selectedValue`. On Android
 * the platform's dropdown sits in the same row and reports directly. Elsewhere a press opens the
 * wheel screen as an overlay, which reports when its done button is pressed.
 */
import { Platform, type StyleProp, type TextStyle, View, type ViewStyle } from "react-native";
import { platform } from "../../../platform";
import { oneAtATime } from "../../navigation/oneAtATime";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { fill } from "../../theme/fill";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { Image } from "../Image";
import { Text } from "../Text";
import { Touchable } from "../Touchable";

export interface PickerProps {
  /** What is chosen here, for screen readers. */
  accessibilityLabel: string;
  /** Each text is the label and the value of one choice. */
  data: readonly string[];
  selectedValue?: string;
  /**
   * On iOS the index is -1 when done is pressed without a turn and the selected value is not in
   * `data`.
   */
  onChange: (value: string, index: number) => void;
  navigator: ScreenNavigator;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  /** Of the done button under the wheel. */
  buttonStyle?: StyleProp<ViewStyle>;
}

/** One text out of a few: a wheel in a sheet on iOS, the phone's own dropdown on Android. */
export function Picker(props: PickerProps) {
  const { accessibilityLabel, data, selectedValue, onChange, navigator, disabled, buttonStyle } = props;
  // No value and a value that is not in `data` both give -1. Where a text occurs twice, the first
  // one counts.
  const selectedIndex = selectedValue === undefined ? -1 : data.indexOf(selectedValue);
  const rowStyle = [styles.row, props.style, disabled && styles.disabled];
  const content = (
    <>
      <Text allowFontScaling style={[styles.text, props.textStyle]}>
        {selectedValue}
      </Text>
      <Image source={ThemeManager.icons.arrowDown()} style={styles.arrow} />
    </>
  );

  // The row draws the text and the arrow itself. The dropdown comes after them with the `fill`
  // style and carries the label and the disabled state for this branch.
  if (Platform.OS === "android") {
    const { DropdownPicker } = platform.views;
    return (
      <View style={rowStyle}>
        {content}
        <DropdownPicker
          accessibilityLabel={accessibilityLabel}
          values={data}
          selectedIndex={selectedIndex}
          onChange={onChange}
          disabled={disabled}
          style={styles.dropdown}
        />
      </View>
    );
  }

  const openWheel = () => {
    // Goes through `oneAtATime` so that two quick presses open one sheet and not two.
    void oneAtATime(navigator).showOverlay({
      screen: "zarn.PickerIOSScreen",
      passProps: {
        title: accessibilityLabel,
        data,
        initialValue: selectedValue,
        initialIndex: selectedIndex,
        // Done reports even if the wheel was never turned, so with nothing selected the value is
        // undefined and is dropped here. A selected "2019" that is missing from `data` does go on,
        // as ("2019", -1).
        onSelectValue: (value, index) => {
          if (value !== undefined) onChange(value, index);
        },
        buttonStyle,
      },
    });
  };
  return (
    <Touchable
      accessibilityLabel={`${accessibilityLabel}: ${selectedValue ?? ""}`}
      disabled={disabled}
      onPress={openWheel}
      style={rowStyle}
    >
      {content}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 8, minHeight: 44 },
  disabled: { opacity: 0.3 },
  text: { fontSize: 15 },
  arrow: { width: 14, height: 14 },
  dropdown: fill,
});
