/*
 * Holds a form for a pause (two dates and a reason) that folds away under its heading. The form's
 * state starts from `info` and is built again whenever another `info` object arrives, so the
 * server's answer replaces whatever was being edited. Setting and ending a pause are two separate
 * requests; both hand their answer to `onUpdate`, and setting one also calls `onPaused`.
 */
import dayjs from "dayjs";
import { useState } from "react";
import { View } from "react-native";
import { I18n } from "../../../../../src/i18n/I18n";
import { Collapsible } from "../../../../../src/kit/Collapsible";
import { DatePicker } from "../../../../../src/kit/DatePicker";
import { Image } from "../../../../../src/kit/Image";
import { Text } from "../../../../../src/kit/Text";
import { Touchable } from "../../../../../src/kit/Touchable";
import { ThemeManager } from "../../../../../src/theme/ThemeManager";
import { DailyPicker } from "../../../DailyPicker";
import { GroceryButton } from "../../../ScreenFooter";
import { useChange } from "../../../useChange";
import type { DailySubscriptionsData } from "../DailySubscriptionData";
import { DailySubscriptionService } from "../DailySubscriptionService";
import { SettingsSection } from "./SettingsSection";
import { styles } from "./styles";

interface Props {
  info: DailySubscriptionsData;
  onUpdate: (info?: DailySubscriptionsData) => void;
  /** A new pause has been set. */
  onPaused: () => void;
}

/**
 * Turns the server's data into the form's starting state. A running pause gives its own dates and
 * reason and an open form; otherwise the dates are empty, the first reason is chosen and the form
 * is folded. A reason code that is not in the list gives no reason, which keeps the button for
 * setting the pause disabled.
 */
function choiceOf({ subPause = {}, subPauseModalData }: DailySubscriptionsData) {
  const { startDate = "", endDate = "", reasonCode } = subPause;
  const reasons = subPauseModalData?.reasons ?? [];
  const hasPause = startDate !== "";
  return {
    startDate,
    endDate,
    reason: hasPause ? reasons.find(({ code }) => code === reasonCode) : reasons[0],
    isCollapsed: !hasPause,
  };
}

/** No deliveries between two dates. */
export function PauseSettings({ info, onUpdate, onPaused }: Props) {
  // The `info` that the form was last built from. It is compared by identity, so even an equal
  // copy resets the form and drops unsaved choices.
  const [last, setLast] = useState(info);
  const [choice, setChoice] = useState(() => choiceOf(info));
  // Each answer begins the form anew.
  if (last !== info) {
    // Must be set along with the choice: otherwise the condition would hold again in the next
    // pass, and rendering would never come to an end.
    setLast(info);
    setChoice(choiceOf(info));
  }
  const { startDate, endDate, reason, isCollapsed } = choice;
  // Two states instead of one, so that each button shows its own loader and disables the other one
  // meanwhile.
  const { isChanging: isPausing, change: pause } = useChange();
  const { isChanging: isEnding, change: end } = useChange();
  // Replaces the given fields and keeps the rest, so folding the form loses no dates.
  const choose = (part: Partial<typeof choice>) => setChoice({ ...choice, ...part });

  // Its button is enabled only with both dates and a reason code, so the empty texts of a fresh
  // form are not sent.
  const setPausePreference = () =>
    void pause(
      () => DailySubscriptionService.setSubscriptionPause({ startDate, endDate, reasonCode: reason?.code }),
      (next) => {
        onUpdate(next);
        onPaused();
      },
    );
  // Ending a pause only passes the new data on; `onPaused` is left to pauses that are set or
  // changed.
  const disablePause = () => void end(DailySubscriptionService.deleteSubscriptionPause, onUpdate);

  // The device's local day. Year, month and day in this order make the texts sort like dates, on
  // which the comparisons below rely.
  const today = dayjs().format("YYYY-MM-DD");
  // The later of today and the start. With today "2026-03-10" and start "2026-03-15" the end may
  // begin at "2026-03-15"; an empty start sorts before any date, which leaves today.
  const [earliestEnd = today] = [today, startDate].sort().reverse();
  // Builds either date field. When a new start lies after the chosen end, its handler moves the
  // end along: end "2026-03-12" becomes "2026-03-15" with start "2026-03-15". An empty end stays
  // empty.
  const date = (title: string, value: string, minimumDate: string, onChange: (next: string) => void) => (
    <View style={styles.grow}>
      <Text allowFontScaling style={styles.note}>
        {title}
      </Text>
      <DatePicker
        accessibilityLabel={title}
        selectedDate={value}
        minimumDate={minimumDate}
        onChange={onChange}
        placeholderText={I18n.t("daily_sub_pause_choose_date")}
        style={styles.field}
      />
    </View>
  );
  // Read from the saved data and not from the form, so picking a start date alone neither renames
  // the button nor offers to end a pause.
  const hasPause = Boolean(info.subPause?.startDate);
  return (
    <SettingsSection
      title={I18n.t("daily_sub_pause")}
      control={
        <Touchable
          accessibilityLabel={I18n.t("daily_sub_pause")}
          accessibilityState={{ expanded: !isCollapsed }}
          onPress={() => choose({ isCollapsed: !isCollapsed })}
        >
          <Image
            source={ThemeManager.icons.dailyArrowDownBlack()}
            style={[styles.arrow, !isCollapsed && styles.turned]}
          />
        </Touchable>
      }
    >
      <Text allowFontScaling style={styles.text}>
        {I18n.t("daily_sub_pause_text")}
      </Text>
      <Collapsible isCollapsed={isCollapsed}>
        <View style={styles.form}>
          <View style={styles.dates}>
            {date(I18n.t("daily_sub_pause_from"), startDate, today, (next) =>
              choose({ startDate: next, endDate: endDate && endDate < next ? next : endDate }),
            )}
            {date(I18n.t("daily_sub_pause_to"), endDate, earliestEnd, (next) => choose({ endDate: next }))}
          </View>
          <DailyPicker
            title={I18n.t("daily_sub_pause_reason")}
            data={info.subPauseModalData?.reasons ?? []}
            selectedValue={reason}
            displayValue={reason?.name ?? I18n.t("daily_sub_pause_reason")}
            keyGetter={(one) => one?.code}
            renderItem={({ name }) => <Text style={styles.label}>{name}</Text>}
            onChange={(next) => choose({ reason: next })}
            style={styles.field}
          />
          <GroceryButton
            title={I18n.t(hasPause ? "daily_sub_pause_change" : "daily_sub_pause_set")}
            disabled={!startDate || !endDate || !reason?.code || isEnding}
            isLoading={isPausing}
            onPress={setPausePreference}
          />
          {hasPause ? (
            <GroceryButton
              title={I18n.t("daily_sub_pause_end")}
              isOutlined
              disabled={isPausing}
              isLoading={isEnding}
              onPress={disablePause}
            />
          ) : null}
        </View>
      </Collapsible>
    </SettingsSection>
  );
}
