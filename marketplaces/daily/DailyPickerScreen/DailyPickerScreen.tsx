/*
 * Lists the choices as radio rows in a sheet and reports one of them when the customer confirms.
 * The current pick lives in local state, starting from `initialIndex`, and a press on a row
 * changes only that. Done leaves the sheet and hands the record with its index to `onChange`;
 * cancelling drops the pick without a call.
 */
import { useState } from "react";
import { ScrollView, useWindowDimensions, View } from "react-native";
import { I18n } from "../../../src/i18n/I18n";
import { Button } from "../../../src/kit/Button";
import { Overlay, useSheet } from "../../../src/kit/Overlay";
import { RadioRow } from "../../../src/kit/RadioRow";
import { Text } from "../../../src/kit/Text";
import type { ScreenProps } from "../../../src/navigation/screens";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../src/theme/ThemeManager";
import type { DailyPickerProps } from "../DailyPicker";

/**
 * The props taken over from the picker as they are. Its `selectedValue` isn't among them, since
 * the selection arrives as `initialIndex`, already worked out.
 */
type Handed = "title" | "data" | "renderItem" | "onChange" | "infoText" | "rowStyle";

/**
 * The choices are `unknown` because the screen is opened by name and can't be told their type. It
 * never looks into a record, and only hands it back to `renderItem` and `onChange`.
 */
export interface DailyPickerScreenProps extends ScreenProps, Pick<DailyPickerProps<unknown>, Handed> {
  /** -1 while nothing is chosen. */
  initialIndex: number;
}

/** The choices of a picker. The button says which one it is to be. */
export function DailyPickerScreen(props: DailyPickerScreenProps) {
  const { navigator, title, data, renderItem, onChange, infoText, initialIndex } = props;
  // Comes from the hook, so the limit for the list follows a rotation: a window 800 high leaves at
  // most 400 for the rows, and the rest scrolls.
  const { height } = useWindowDimensions();
  const { sheet, close, leaveFor } = useSheet();
  // `initialIndex` counts only on the first render; a later change of the prop doesn't move the
  // pick.
  const [chosen, setChosen] = useState(initialIndex);
  // While `chosen` is -1 the Done button is disabled, which keeps `data[-1]`, an undefined choice,
  // from reaching `onChange`. Confirming without having changed anything still calls `onChange`,
  // with the record that was already selected.
  return (
    <Overlay
      scrollsItself
      {...sheet}
      navigator={navigator}
      hideCloseButton
      contentContainerStyle={styles.sheet}
    >
      {() => (
        <>
          <View style={styles.header}>
            <Text accessibilityRole="header" style={styles.title}>
              {title}
            </Text>
            <Button title={I18n.t("common_cancel")} onPress={close} textStyle={styles.close} />
          </View>
          <ScrollView accessibilityRole="radiogroup" style={{ maxHeight: height * 0.5 }}>
            {data.map((choice, index) => (
              <RadioRow
                key={index}
                isSelected={index === chosen}
                onPress={() => setChosen(index)}
                style={[index > 0 && styles.divided, props.rowStyle]}
              >
                {renderItem(choice)}
              </RadioRow>
            ))}
          </ScrollView>
          {infoText ? <Text style={styles.info}>{infoText}</Text> : null}
          <Button
            title={I18n.t("common_done")}
            disabled={chosen < 0}
            onPress={() => leaveFor(() => onChange(data[chosen], chosen))}
            style={[styles.button, chosen < 0 && styles.disabled]}
            textStyle={styles.buttonText}
          />
        </>
      )}
    </Overlay>
  );
}

const styles = StyleSheet.create({
  sheet: {
    paddingHorizontal: "$edgeSpacing",
    // Passed as a function, not as a number read here. An inset of 0 falls back to 20, so the
    // button doesn't touch the bottom edge.
    paddingBottom: () => ThemeManager.metrics.safeAreaBottomSpacing() || 20,
  },
  header: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", minHeight: 56 },
  title: { fontSize: 17, fontWeight: "bold" },
  close: { color: "$accentColor" },
  divided: { borderTopWidth: 1, borderColor: "$borderColor" },
  info: { paddingVertical: 12, borderTopWidth: 1, borderColor: "$borderColor", fontSize: 13 },
  button: { height: 42, marginTop: 12, borderRadius: 8, backgroundColor: "$accentColor" },
  disabled: { backgroundColor: "$grayColor" },
  buttonText: { fontWeight: "bold", color: "$whiteColor" },
});
