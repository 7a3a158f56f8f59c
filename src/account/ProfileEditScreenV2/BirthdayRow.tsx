/*
 * Shows the birthday in the profile form and lets the customer pick it as long as the shop has
 * none. On iOS the picker is an overlay screen opened through the navigator; elsewhere it is a
 * dialog drawn here and controlled by local state. Both ways end in onChange with the date as
 * text.
 */
import dayjs from "dayjs";
import { useState } from "react";
import { Keyboard, Platform, View } from "react-native";
import { platform } from "../../../platform";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { I18n } from "../../i18n/I18n";
import { dateText, startDate } from "../../kit/DatePicker";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { ThemeManager } from "../../theme/ThemeManager";
import { ChoiceRow } from "./ChoiceRow";
import { styles } from "./styles";

interface Props {
  navigator: ScreenNavigator;
  /** The shop knows the birthday already; from then on it stays. */
  isSet: boolean;
  value?: string;
  onChange: (date: string) => void;
}

export function BirthdayRow({ navigator, isSet, value, onChange }: Props) {
  const [isDialogShown, setIsDialogShown] = useState(false);
  // Today, as text for the overlay; it is also the date the overlay starts on when no birthday is
  // chosen yet. The dialog takes a Date instead.
  const maximumDate = dateText(new Date());

  // The event is sent before the check, so presses on a fixed birthday are counted as well. The
  // keyboard is closed first because a name field may still have the focus.
  const open = () => {
    AnalyticsZAT.track("edit_details_click", { sub_header: "birthday" });
    if (isSet) return;
    Keyboard.dismiss();
    if (Platform.OS !== "ios") return setIsDialogShown(true);
    void navigator.showOverlay({
      screen: "zarn.DatePickerIOSScreen",
      passProps: {
        initialDate: value ?? maximumDate,
        maximumDate,
        onSelectDate: onChange,
        title: <PickerTitle />,
        children: <PickerNote />,
      },
    });
  };
  // The dialog is taken down before the value is passed on; it stays mounted as long as the flag
  // is true.
  const choose = (date: Date) => {
    setIsDialogShown(false);
    onChange(dateText(date));
  };
  const { DatePicker } = platform.views;
  // The value is reformatted for display alone: 1990-05-21 is shown as 21/05/1990, while onChange
  // keeps passing the text made by dateText.
  return (
    <>
      <ChoiceRow
        title={I18n.t("birthday")}
        value={value ? dayjs(value).format("DD/MM/YYYY") : undefined}
        placeholder={I18n.t("birthday_placeholder")}
        onPress={open}
      />
      {isDialogShown ? (
        <DatePicker
          value={startDate(value, { maximumDate })}
          maximumDate={new Date()}
          mode="date"
          onChange={choose}
          onCancel={() => setIsDialogShown(false)}
        />
      ) : null}
    </>
  );
}

const PickerTitle = () => (
  <View style={styles.pickerTitle}>
    <Text allowFontScaling accessibilityRole="header" style={styles.sheetTitle}>
      {I18n.t("birthday")}
    </Text>
    <Text allowFontScaling style={styles.sheetText}>
      {I18n.t("account_edit_birthday_description")}
    </Text>
  </View>
);

/**
 * The explicit non-breaking space is needed because JSX drops the line breaks between the two
 * texts, and it keeps the first word of the note beside its label.
 */
const PickerNote = () => (
  <View style={styles.note}>
    <Image source={ThemeManager.icons.note()} style={styles.icon} />
    <Text allowFontScaling style={styles.sheetText}>
      <Text allowFontScaling style={styles.noteWord}>
        {I18n.t("note")}
      </Text>
      {"\u00A0"}
      {I18n.t("account_edit_birthday_note")}
    </Text>
  </View>
);
