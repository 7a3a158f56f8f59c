/*
 * Wraps the general picker for reasons of whatever type the caller has. The caller supplies the
 * functions that turn a reason into a code and a name, so nothing here depends on the shape of a
 * reason.
 */
import { Text } from "../../../src/kit/Text";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { DailyPicker, type DailyPickerProps } from "../DailyPicker";

interface Props<Reason> extends Pick<DailyPickerProps<Reason>, "title" | "onChange" | "dropDownIcon"> {
  reasons: readonly Reason[];
  chosen?: Reason;
  /** Stands there while nothing is chosen. */
  placeholder: string;
  codeOf: (reason: Reason) => string;
  nameOf: (reason: Reason) => string | undefined;
}

/** What is wrong with an item, or why it isn't wanted. */
export const ReasonPicker = <Reason,>(props: Props<Reason>) => {
  // The placeholder also stands in for a chosen reason whose name is missing or empty. The picker
  // may ask for the key of no reason at all, so `codeOf` is called only when there is one.
  const { title, reasons, chosen, placeholder, codeOf, nameOf, onChange, dropDownIcon } = props;
  return (
    <DailyPicker
      title={title}
      data={reasons}
      selectedValue={chosen}
      displayValue={(chosen && nameOf(chosen)) || placeholder}
      keyGetter={(reason) => reason && codeOf(reason)}
      renderItem={(reason) => (
        <Text allowFontScaling style={styles.reason}>
          {nameOf(reason)}
        </Text>
      )}
      onChange={onChange}
      dropDownIcon={dropDownIcon}
      style={styles.picker}
      textStyle={chosen ? undefined : styles.open}
    />
  );
};

const styles = StyleSheet.create({
  picker: { borderWidth: 1, borderColor: "$zarnGrey3", borderRadius: 8 },
  open: { fontWeight: "normal", color: "$steelColor" },
  reason: { flex: 1, fontSize: 14, lineHeight: 20 },
});
