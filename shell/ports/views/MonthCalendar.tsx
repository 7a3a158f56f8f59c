/*
 * Draws one month as rows of seven days with arrows to its neighbours. It holds no state: the
 * parent gives the month and is told of pressed days and arrows. Days are handled as dates at
 * midnight UTC and as texts like "2027-12-03", which serve for comparing, for looking up marks and
 * for reporting.
 */
import { Pressable, StyleSheet, Text, View } from "react-native";
import type { MonthCalendarProps } from "../../../platform";
import { phoneLocale, say } from "../say";

/** Weeks begin on Sunday, as calendars in the shop's countries print them. */
const weekdays = [0, 1, 2, 3, 4, 5, 6];
/**
 * Formats in UTC to match the dates: in a zone west of it, midnight UTC would be shown as the day
 * before.
 */
const write = (date: Date, options: Intl.DateTimeFormatOptions) =>
  new Intl.DateTimeFormat(phoneLocale(), { ...options, timeZone: "UTC" }).format(date);

const dayText = (date: Date) => date.toISOString().slice(0, 10);
/**
 * Takes the day from the user's own clock and carries it over to UTC. At 01:00 on 5 March, four
 * hours ahead of UTC, the current time written in UTC would still say 4 March.
 */
const today = () => {
  const now = new Date();
  return dayText(new Date(Date.UTC(now.getFullYear(), now.getMonth(), now.getDate())));
};

/** Full weeks, with gaps before the first day and after the last. */
function weeksOf(year: number, month: number): (Date | undefined)[][] {
  // The weekday of the first, counted from Sunday, is the number of empty places before it.
  const gap = new Date(Date.UTC(year, month, 1)).getUTCDay();
  // Day 0 of the next month is the last day of this one, leap years included.
  const count = new Date(Date.UTC(year, month + 1, 0)).getUTCDate();
  return Array.from({ length: Math.ceil((gap + count) / 7) }, (_, week) =>
    weekdays.map((weekday) => {
      // December 2027 begins on a Wednesday, so gap is 3 and its 31 days need 5 weeks. In the
      // first week, place 3 gives 0 + 3 - 3 + 1 = 1; in the last, place 5 gives 31 and place 6
      // gives 32, which stays empty.
      const day = week * 7 + weekday - gap + 1;
      return day > 0 && day <= count ? new Date(Date.UTC(year, month, day)) : undefined;
    }),
  );
}

export function MonthCalendar(props: MonthCalendarProps) {
  // Limits are compared as text, and "9999" sorts after the days of all earlier four-digit years.
  const { minimumDate = "", maximumDate = "9999", markedDates, todayColor, renderArrow, style } = props;
  const font = { fontFamily: props.fontFamily };
  // Only year and month count, so "2027-12-09" shows the same as "2027-12-01".
  const shown = new Date(`${props.month.slice(0, 7)}-01T00:00:00Z`);
  const [year, month] = [shown.getUTCFullYear(), shown.getUTCMonth()];
  const now = today();

  const arrow = (direction: "previous" | "next") => {
    // Without a picture the arrow keeps its place, so the title doesn't shift, but it can't be
    // pressed.
    const picture = renderArrow(direction);
    // Date.UTC carries over the year: month 12 of 2027 is January 2028, and -1 is December of the
    // year before.
    const other = new Date(Date.UTC(year, month + (direction === "next" ? 1 : -1), 1));
    return (
      <Pressable
        role="button"
        aria-label={
          direction === "next" ? say("Next month", "الشهر التالي") : say("Previous month", "الشهر السابق")
        }
        aria-hidden={!picture}
        disabled={!picture}
        onPress={() => props.onMonthChange(other.getUTCMonth() + 1, other.getUTCFullYear())}
        style={styles.arrow}
      >
        {picture}
      </Pressable>
    );
  };

  const dayCell = (date: Date) => {
    const day = dayText(date);
    const look = markedDates?.[day];
    // Texts with year, month and day in this order sort like the dates themselves. Both limits are
    // still allowed.
    const isOutside = day < minimumDate || day > maximumDate;
    // In the number's styles later entries win: a mark's colour replaces that of today, and the
    // grey of a day outside the limits replaces both.
    return (
      <Pressable
        role="button"
        aria-label={write(date, { day: "numeric", month: "long" })}
        aria-current={day === now ? "date" : undefined}
        disabled={isOutside}
        onPress={() => props.onDayPress(day)}
        style={[
          styles.day,
          { backgroundColor: look?.backgroundColor, borderColor: look?.borderColor ?? "transparent" },
        ]}
      >
        <Text
          style={[
            styles.number,
            font,
            day === now && { color: todayColor },
            look?.color !== undefined && { color: look.color },
            isOutside && styles.outside,
          ]}
        >
          {date.getUTCDate()}
        </Text>
      </Pressable>
    );
  };

  // Weeks and places use their position as key, which suits cells that keep nothing of their own
  // between months.
  return (
    <View style={style}>
      <View style={styles.head}>
        {arrow("previous")}
        <Text role="heading" style={[styles.title, font]}>
          {write(shown, { month: "long" })} {year}
        </Text>
        {arrow("next")}
      </View>
      <View style={styles.week}>
        {weekdays.map((weekday) => (
          <Text
            key={weekday}
            numberOfLines={1}
            style={[
              styles.weekday,
              font,
              { fontSize: props.weekdayFontSize ?? 12, width: props.weekdayWidth ?? 44 },
            ]}
          >
            {/* The first of January 2023 was a Sunday. */}
            {write(new Date(Date.UTC(2023, 0, 1 + weekday)), { weekday: "short" })}
          </Text>
        ))}
      </View>
      {weeksOf(year, month).map((week, index) => (
        <View key={index} style={styles.week}>
          {week.map((date, weekday) => (
            <View key={weekday} style={styles.place}>
              {date && dayCell(date)}
            </View>
          ))}
        </View>
      ))}
    </View>
  );
}

/**
 * A place of 44 less a margin of 4 on each side leaves 36, so the radius of 18 makes the day a
 * circle.
 */
const styles = StyleSheet.create({
  head: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  arrow: { width: 44, height: 44, alignItems: "center", justifyContent: "center" },
  title: { fontSize: 16, fontWeight: "600", color: "#1d1e24" },
  week: { flexDirection: "row", justifyContent: "space-around" },
  weekday: { paddingVertical: 6, textAlign: "center", color: "#5c6270" },
  place: { width: 44, height: 44 },
  day: {
    margin: 4,
    flex: 1,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1,
    borderRadius: 18,
  },
  number: { fontSize: 15, color: "#1d1e24" },
  outside: { color: "#b9bdc7" },
});
