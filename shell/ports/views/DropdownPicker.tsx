/*
 * Lays an invisible native select over its box, so that a press opens the browser's own list of
 * values.
 */
import { View } from "react-native";
import type { ValuePickerProps } from "../../../platform";

export function DropdownPicker(props: ValuePickerProps) {
  const { values, selectedIndex, onChange, accessibilityLabel, disabled, style } = props;
  // With nothing selected an empty option comes first and shifts the rest: the first value then
  // sits at 1 and is passed as 0. The empty option gives -1, finds no value and is ignored.
  const choose = (index: number) => {
    const value = values[index];
    if (value !== undefined) onChange(value, index);
  };
  return (
    <View style={style}>
      <select
        aria-label={accessibilityLabel}
        disabled={disabled}
        value={selectedIndex}
        onChange={(event) => choose(event.target.selectedIndex - (selectedIndex < 0 ? 1 : 0))}
        style={{ position: "absolute", inset: 0, width: "100%", height: "100%", opacity: 0, fontSize: 16 }}
      >
        {selectedIndex < 0 ? <option value={-1} /> : null}
        {values.map((value, index) => (
          <option key={index} value={index}>
            {value}
          </option>
        ))}
      </select>
    </View>
  );
}
