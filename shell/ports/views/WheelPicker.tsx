/*
 * Fits a single `Wheel` to the picker's props, adding the value itself to the index that the wheel
 * reports.
 */
import { useCallback } from "react";
import { View } from "react-native";
import type { ValuePickerProps } from "../../../platform";
import { Wheel } from "./Wheel";

export function WheelPicker(props: ValuePickerProps) {
  const { values, selectedIndex, onChange, accessibilityLabel, disabled, style } = props;
  // Kept between renders because `Wheel` attaches its scroll listener anew, dropping a pending
  // report, when `onChange` changes.
  const choose = useCallback(
    (index: number) => {
      // An empty list can make the wheel report -1, which has no value.
      const value = values[index];
      if (value !== undefined) onChange(value, index);
    },
    [values, onChange],
  );
  return (
    <View style={style}>
      <div className="wheels">
        <Wheel
          label={accessibilityLabel}
          values={values}
          selectedIndex={selectedIndex}
          onChange={choose}
          disabled={disabled}
        />
      </div>
    </View>
  );
}
