/*
 * Lets the user set a date with one wheel for each unit. On Android the wheels stand in a dialog
 * and change a draft, reported only on OK; elsewhere they stand in the page and report each turn
 * at once.
 */
import { useState } from "react";
import { Modal, Platform, View } from "react-native";
import type { DatePickerProps } from "../../../platform";
import { say } from "../say";
import { columns, partOf, type Unit, withPart } from "./dates";
import { Wheel } from "./Wheel";

/**
 * English first, then Arabic, the order in which say takes them.
 */
const labels: Record<Unit, readonly [string, string]> = {
  day: ["Day", "اليوم"],
  month: ["Month", "الشهر"],
  year: ["Year", "السنة"],
  hour: ["Hour", "الساعة"],
  minute: ["Minute", "الدقيقة"],
};

/**
 * A wheel knows only positions: the index it reports is looked up in numbers and put into the date
 * by withPart, together with the limits. An index with no number keeps the present part.
 */
function Wheels({ value, minimumDate, maximumDate, mode = "date", onChange }: DatePickerProps) {
  return (
    <div className="wheels">
      {columns(value, mode, minimumDate, maximumDate).map(({ unit, numbers, texts }) => (
        <Wheel
          key={unit}
          label={say(...labels[unit])}
          values={texts}
          selectedIndex={numbers.indexOf(partOf(value, unit))}
          onChange={(index) =>
            onChange(withPart(value, unit, numbers[index] ?? partOf(value, unit), minimumDate, maximumDate))
          }
        />
      ))}
    </div>
  );
}

function DateDialog(props: DatePickerProps) {
  // The given value only starts the draft; Cancel drops it without a call to onChange.
  const [date, setDate] = useState(props.value);
  return (
    <Modal transparent onRequestClose={props.onCancel}>
      <div className="phone-dialog-layer">
        <div className="phone-alert phone-android">
          <Wheels {...props} value={date} onChange={setDate} />
          <div className="phone-alert-buttons">
            <button type="button" onClick={props.onCancel}>
              {say("Cancel", "إلغاء")}
            </button>
            <button type="button" onClick={() => props.onChange(date)}>
              {say("OK", "موافق")}
            </button>
          </div>
        </div>
      </div>
    </Modal>
  );
}

export function DatePicker(props: DatePickerProps) {
  if (Platform.OS === "android") return <DateDialog {...props} />;
  return (
    <View style={props.style}>
      <Wheels {...props} />
    </View>
  );
}
