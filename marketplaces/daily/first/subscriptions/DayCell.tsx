/*
 * Draws one day as a pressable cell: short name, number in the month, a badge with the count, and
 * a small pointer while it is chosen. It keeps no state; the parent says which day is chosen and
 * handles the press.
 */
import { I18nManager, View } from "react-native";
import { formatDate } from "../../../../src/i18n/formatDate";
import { joinWords } from "../../../../src/i18n/joinWords";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { amountOf } from "../../../../src/utils/amountOf";

interface Props {
  /** "2026-12-25". */
  date: string;
  /** Its short name. */
  name?: string;
  /** How much comes on it. */
  count?: number;
  isChosen: boolean;
  onPress: () => void;
}

/** A day of a week that stands in one row. The chosen one points to what lies beneath. */
export function DayCell(props: Props) {
  const { date, name = "", isChosen, onPress } = props;
  // A count of 0 shows no badge and adds nothing to the spoken label.
  const count = amountOf(props.count);
  // The label spells out what the cell shortens: "2026-12-25" with 2 is read in English as
  // "Friday, Dec 25" together with "2".
  return (
    <Touchable
      accessibilityLabel={joinWords([formatDate(date, "dddd, MMM D"), count > 0 && String(count)])}
      accessibilityRole="radio"
      aria-checked={isChosen}
      onPress={onPress}
      style={[styles.day, isChosen && styles.chosen]}
    >
      <Text numberOfLines={1} style={[styles.name, isChosen && styles.chosenText]}>
        {name.toUpperCase()}
      </Text>
      <Text style={[styles.number, isChosen && styles.chosenText]}>{formatDate(date, "D")}</Text>
      {count === 0 ? null : (
        <View style={styles.badge}>
          <Text style={styles.badgeText}>{count}</Text>
        </View>
      )}
      {isChosen ? <View style={styles.pointer} /> : null}
    </Touchable>
  );
}

/**
 * The pointer is a square of 10 turned by 45 degrees. Its centre lies 1 above the cell's lower
 * edge and its half diagonal is about 7, so a tip of about 6 shows below; the rest merges with the
 * chosen cell, whose colour it must therefore share. The badge is placed by `end`, so it changes
 * sides in right-to-left layouts.
 */
const styles = StyleSheet.create({
  day: {
    flex: 1,
    minHeight: 56,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 8,
    backgroundColor: "$lightGrayColor",
  },
  chosen: { backgroundColor: "$accentColor" },
  name: { fontSize: () => (I18nManager.isRTL ? 10 : 12), lineHeight: 16 },
  number: { fontSize: 16, lineHeight: 22, fontWeight: "bold" },
  chosenText: { color: "$whiteColor" },
  badge: {
    position: "absolute",
    top: -8,
    end: -6,
    minWidth: 20,
    height: 20,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 10,
    backgroundColor: "$orangeColor",
  },
  badgeText: { fontSize: 11, lineHeight: 14, fontWeight: "bold", color: "$whiteColor" },
  pointer: {
    position: "absolute",
    bottom: -4,
    width: 10,
    height: 10,
    transform: [{ rotate: "45deg" }],
    backgroundColor: "$accentColor",
  },
});
