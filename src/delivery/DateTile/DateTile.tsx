/*
 * Draws month, day and weekday of one date as a radio button. All three are formatted from `date`
 * in the app's language; `name` serves only as the accessibility label.
 */
import { I18n } from "../../i18n/I18n";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import { StyleSheet } from "../../theme/StyleSheet";

interface Props {
  /** "2026-12-25". */
  date: string;
  /** As the server calls the day. */
  name: string;
  isChosen: boolean;
  onPress: () => void;
}

/** A leaf of a calendar. */
export function DateTile({ date, name, isChosen, onPress }: Props) {
  // Noon without a zone is local time. A bare "2026-12-25" would be read as midnight UTC, which is
  // still the 24th five hours west of it.
  const day = new Date(`${date}T12:00:00`);
  // Formatting an invalid date throws, so such a tile stays blank instead. The Arabic locale asks
  // for Latin digits: the 25th reads "25" in both languages.
  const say = (options: Intl.DateTimeFormatOptions) =>
    Number.isNaN(day.getTime())
      ? ""
      : new Intl.DateTimeFormat(I18n.isRTL() ? "ar-AE-u-nu-latn" : "en-GB", options).format(day);
  return (
    <Touchable
      accessibilityLabel={name}
      accessibilityRole="radio"
      aria-checked={isChosen}
      onPress={onPress}
      style={[styles.tile, isChosen && styles.chosen]}
    >
      <Text style={styles.month}>{say({ month: "short" })}</Text>
      <Text style={styles.day}>{say({ day: "numeric" })}</Text>
      <Text style={styles.weekday}>{say({ weekday: "short" })}</Text>
    </Touchable>
  );
}

/**
 * Three tiles start at 84 percent of the row and grow into what the gaps leave. Hiding the
 * overflow clips the month's grey band to the rounded corners.
 */
const styles = StyleSheet.create({
  tile: {
    flexGrow: 1,
    flexBasis: "28%",
    minWidth: 75,
    overflow: "hidden",
    borderWidth: 1,
    borderColor: "$zarnGrey3",
    borderRadius: 8,
  },
  chosen: { borderColor: "$accentColor" },
  month: { paddingVertical: 4, textAlign: "center", fontSize: 13, backgroundColor: "$zarnGrey4" },
  day: { marginTop: 6, textAlign: "center", fontSize: 26, fontWeight: "bold" },
  weekday: { marginBottom: 8, textAlign: "center", fontSize: 13, color: "$grayColor" },
});
