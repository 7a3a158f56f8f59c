/*
 * Renders a pressable field with the chosen date and opens a picker for it. On Android the dialog
 * is drawn beside the field and ruled by `isDialogShown`; elsewhere an overlay screen opens and
 * answers through `onSelectDate`. The field keeps no date of its own: a choice goes to `onChange`
 * and shows once the parent passes it back as `selectedDate`.
 */
import dayjs from "dayjs";
import { type ReactNode, useContext, useRef, useState } from "react";
import { Platform, type StyleProp, type TextStyle, type ViewStyle } from "react-native";
import { platform } from "../../../platform";
import { Marketplace } from "../../marketplace/Marketplace";
import { mayOpen } from "../../navigation/oneAtATime";
import { StyleSheet } from "../../theme/StyleSheet";
import { Text } from "../Text";
import { Touchable } from "../Touchable";
import { type DateLimits, dateText, readDate, startDate } from "./dates";

export interface DatePickerProps extends DateLimits {
  /** What the date is for, for screen readers. */
  accessibilityLabel: string;
  /** Dates are texts such as "2024-02-05". */
  selectedDate?: string | null;
  /**
   * Gets the date as "YYYY-MM-DD", whatever `format` is.
   */
  onChange?: (date: string) => void;
  /**
   * A dayjs pattern for the shown text only: by default "2024-02-05" reads 05/02/2024.
   */
  format?: string;
  /**
   * Also shown when `selectedDate` cannot be read as a date.
   */
  placeholderText?: string;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  placeholderStyle?: StyleProp<TextStyle>;
  /**
   * Drawn inside the pressable row, after the text.
   */
  renderAfter?: () => ReactNode;
}

/** A date: a wheel in a sheet on iOS, the phone's own dialog on Android. */
export function DatePicker(props: DatePickerProps) {
  const { accessibilityLabel, selectedDate, minimumDate, maximumDate, onChange } = props;
  const { format = "DD/MM/YYYY", placeholderText } = props;
  const [isDialogShown, setIsDialogShown] = useState(false);
  // The overlay is not rendered under this component, so the context is read here and handed on as
  // a prop.
  const context = useContext(Marketplace.context);
  // Holds no value; the ref object itself, the same in each render, is what `mayOpen` is asked
  // about.
  const field = useRef(undefined);
  // `date` is undefined when nothing readable was chosen, which brings up the placeholder; `start`
  // has a value even then, because a picker must open somewhere.
  const date = readDate(selectedDate);
  const start = startDate(selectedDate, { minimumDate, maximumDate });
  const text = date ? dayjs(date).format(format) : placeholderText;

  const open = () => {
    if (Platform.OS === "android") return setIsDialogShown(true);
    if (!mayOpen(field)) return;
    // The dates travel as texts, the same form in which the screen hands back the choice.
    void platform.navigation.showOverlay({
      component: {
        name: "zarn.DatePickerIOSScreen",
        passProps: {
          initialDate: dateText(start),
          onSelectDate: onChange,
          minimumDate,
          maximumDate,
          marketplaceParentContext: context,
        },
        options: {
          overlay: { handleKeyboardEvents: true },
          layout: { componentBackgroundColor: "transparent" },
        },
      },
    });
  };
  // Cancelling closes the dialog too, but without a call of `onChange`.
  const choose = (chosen: Date) => {
    setIsDialogShown(false);
    onChange?.(dateText(chosen));
  };

  // Renamed, because `DatePicker` is this component's own name.
  const { DatePicker: DateDialog } = platform.views;
  return (
    <>
      <Touchable
        accessibilityLabel={`${accessibilityLabel}: ${text ?? ""}`}
        onPress={open}
        style={[styles.row, props.style]}
      >
        <Text
          allowFontScaling
          style={[styles.text, props.textStyle, !date && [styles.placeholder, props.placeholderStyle]]}
        >
          {text}
        </Text>
        {props.renderAfter?.()}
      </Touchable>
      {isDialogShown ? (
        <DateDialog
          value={start}
          minimumDate={readDate(minimumDate)}
          maximumDate={readDate(maximumDate)}
          mode="date"
          onChange={choose}
          onCancel={() => setIsDialogShown(false)}
        />
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", minHeight: 44 },
  text: { fontSize: 15 },
  placeholder: { color: "$steelColor" },
});
