/*
 * Shows a sheet with two pickers, one for the day and one for the time, and hands the chosen time
 * to the caller. The offered ranges are first converted into slots, and a shared hook then keeps
 * the chosen day and slot. Confirming and clearing each tell the caller, close the sheet and
 * report the click, in that order.
 */
import { useEffect, useMemo } from "react";
import { View } from "react-native";
import { AnalyticsZAT } from "../../../../src/analytics/AnalyticsZAT";
import { useSlotChoice } from "../../../../src/delivery/useSlotChoice";
import { I18n } from "../../../../src/i18n/I18n";
import { Button } from "../../../../src/kit/Button";
import { Overlay, useSheet } from "../../../../src/kit/Overlay";
import { Picker } from "../../../../src/kit/Picker";
import { PrimaryButton } from "../../../../src/kit/PrimaryButton";
import { Text } from "../../../../src/kit/Text";
import type { ScreenProps } from "../../../../src/navigation/screens";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import type { FoodSchedulingInfo } from "../../FoodRestaurantData";
import { FoodDateUtil } from "../../FoodUtils";
import { sheetStyles } from "../sheetStyles";
import { convertTimeRanges } from "./convertTimeRanges";

export interface FoodScheduleDeliveryOverlayScreenProps extends ScreenProps {
  schedulingSlots: FoodSchedulingInfo["slots"];
  /** In minutes. */
  schedulingSlotSize?: number;
  /** Nothing for as soon as possible. */
  scheduleAt?: string | null;
  /**
   * Gets the value of the chosen slot, not the label that the picker shows.
   */
  onConfirm?: (time: string) => void;
  /**
   * Called when the customer clears the schedule, with no time passed along.
   */
  onDeny?: () => void;
}

/** A day and a time to have the food delivered at. */
export function FoodScheduleDeliveryOverlayScreen(props: FoodScheduleDeliveryOverlayScreenProps) {
  // The default stands in for a size that is left out; the conversion is then called with 0.
  const { navigator, schedulingSlots, schedulingSlotSize = 0, scheduleAt, onConfirm, onDeny } = props;
  const { sheet, close } = useSheet();
  // Converted again when the slots or their size change, not on each render, so the hook below
  // gets the same object while the customer chooses.
  const offered = useMemo(
    () => convertTimeRanges(schedulingSlots, schedulingSlotSize),
    [schedulingSlots, schedulingSlotSize],
  );
  // The time scheduled so far is passed in two forms, one to find the day and one to find the slot
  // within it.
  const { days, day, slots, slot, chooseDay, chooseSlot } = useSlotChoice(offered, {
    day: FoodDateUtil.formatShortDate(scheduleAt),
    value: FoodDateUtil.toStringNoZone(scheduleAt),
  });
  // The empty list makes this count one opening of the sheet, however often the day or time
  // changes.
  useEffect(() => AnalyticsZAT.track("schd_interv_impression"), []);

  const confirm = () => {
    // Without a slot there is no time to hand over, so the sheet stays open and nothing is
    // reported. The button is disabled in that case too.
    if (!slot) return;
    // The caller hears of the time before the sheet begins to close.
    onConfirm?.(slot.value);
    close();
    AnalyticsZAT.track("schd_interv_click", { ac: "cta" });
  };
  // Needs no slot, so this way out also works when no time is on offer.
  const clear = () => {
    onDeny?.();
    close();
    AnalyticsZAT.track("schd_interv_click", { ac: "skip" });
  };

  // Read while rendering, so the icons are those the theme holds at that moment.
  const { icons } = ThemeManager;
  // The time picker knows labels alone. Its index leads back to the slot, which works because the
  // labels are made from the same array in the same order. Without a slot both this picker and the
  // confirming button are disabled, while the day can still be changed.
  return (
    <Overlay
      {...sheet}
      navigator={navigator}
      accessibilityLabel={I18n.t("food_schedule_delivery")}
      contentContainerStyle={sheetStyles.sheet}
    >
      {() => (
        <View style={sheetStyles.content}>
          <View style={styles.header}>
            <Text accessibilityRole="header" style={sheetStyles.title}>
              {I18n.t("food_schedule_delivery")}
            </Text>
            <icons.foodNewShimmerTag />
          </View>
          <View style={styles.pickers}>
            <Picker
              accessibilityLabel={I18n.t("food_schedule_day")}
              data={days}
              selectedValue={day}
              onChange={chooseDay}
              navigator={navigator}
              style={styles.picker}
              textStyle={styles.pickerText}
            />
            <Picker
              accessibilityLabel={I18n.t("food_schedule_time")}
              data={slots.map(({ label }) => label)}
              selectedValue={slot?.label}
              onChange={(_label, index) => chooseSlot(slots[index])}
              navigator={navigator}
              disabled={!slot}
              style={styles.picker}
              textStyle={styles.pickerText}
            />
          </View>
          <View style={styles.info}>
            <icons.foodGrayExclamation />
            <Text style={styles.infoText}>{I18n.t("food_coupon_availability")}</Text>
          </View>
          <PrimaryButton
            style={sheetStyles.primary}
            title={I18n.t("food_confirm_date_time")}
            onPress={confirm}
            disabled={!slot}
          />
          <Button
            title={I18n.t("clear")}
            onPress={clear}
            style={sheetStyles.secondary}
            textStyle={sheetStyles.secondaryText}
          />
        </View>
      )}
    </Overlay>
  );
}

/**
 * Both pickers use the same style, so they grow and shrink alike within their row, and a long
 * label gives way instead of pushing its picker wider.
 */
const styles = StyleSheet.create({
  header: { flexDirection: "row", alignItems: "center", gap: 10 },
  pickers: { flexDirection: "row", gap: 10, marginTop: 20 },
  picker: {
    flexGrow: 1,
    flexShrink: 1,
    justifyContent: "space-between",
    minHeight: 52,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: "$borderColor",
  },
  pickerText: { flexShrink: 1, fontSize: 14, color: "$foodChineseBlack" },
  info: { flexDirection: "row", alignItems: "center", gap: 8, marginVertical: 18 },
  infoText: { flex: 1, fontSize: 13, lineHeight: 18, color: "$foodSlateGray" },
});
