/*
 * Shows up to two pickers side by side above the daily shop's orders, one for the mode and one for
 * the date. It keeps no state: the parent passes in lists with the chosen positions, and a new
 * pick goes back as a position in the same list.
 */
import { View } from "react-native";
import { DailyPicker } from "../../../marketplaces/daily/DailyPicker";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import type { FilterChoice } from "../OrderData";

interface Props {
  years: readonly FilterChoice[];
  /**
   * A position in years, not a calendar year; experience counts in experiences likewise.
   */
  year: number;
  /** How the orders came about: by hand, or by themselves. */
  experiences: readonly FilterChoice[];
  experience: number;
  /**
   * Only the part that was picked is passed, so the receiver has to keep the other one.
   */
  onChange: (change: { year?: number; experience?: number }) => void;
}

export function DailyFilters({ years, year, experiences, experience, onChange }: Props) {
  const { dailyExperience, dailyCalendar, dailyExperienceIcons } = ThemeManager.icons;
  const icons = dailyExperienceIcons();
  // An empty list or a position beyond its end gives undefined, and that picker is left out, along
  // with the divider. With the years All and 2025, year 1 shows 2025, and picking All reports {
  // year: 0 }.
  const [mode, date] = [experiences[experience], years[year]];
  return (
    <View style={styles.row}>
      {mode ? (
        <DailyPicker
          title={I18n.t("daily_select_mode")}
          displayValue={mode.name}
          selectedValue={mode}
          data={experiences}
          keyGetter={(one) => one?.key}
          icon={dailyExperience}
          renderItem={({ key, name }) => (
            <View style={styles.choice}>
              <Text>{name}</Text>
              <Image source={icons[key]?.()} style={styles.icon} />
            </View>
          )}
          onChange={(_, index) => onChange({ experience: index })}
          style={styles.picker}
        />
      ) : null}
      {mode && date ? <View style={styles.divider} /> : null}
      {date ? (
        <DailyPicker
          title={I18n.t("daily_select_date")}
          displayValue={date.name}
          selectedValue={date}
          data={years}
          icon={dailyCalendar}
          renderItem={({ name }) => <Text>{name}</Text>}
          onChange={(_, index) => onChange({ year: index })}
          style={styles.picker}
        />
      ) : null}
    </View>
  );
}

/**
 * With flex 1 two pickers share the row evenly, and a lone one fills it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", borderBottomWidth: 1, borderColor: "$borderColor" },
  picker: { flex: 1 },
  divider: { width: 1, marginVertical: 10, backgroundColor: "$borderColor" },
  choice: { flexDirection: "row", alignItems: "center", gap: 8 },
  icon: { width: 18, height: 18 },
});
