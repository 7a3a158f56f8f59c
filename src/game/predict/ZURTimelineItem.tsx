/*
 * Draws one day of a horizontal timeline: the month, the day's number in a circle, and its
 * trophies if there are any. The status picks one of three style sheets, which is laid over the
 * shared one, and a selection adds further layers on top. All three sheets have the same keys, so
 * the drawing code can use whichever it gets without asking for the status again. A press hands
 * the date and the index to the parent, which owns the selection.
 */
import { memo } from "react";
import { View } from "react-native";
import { HapticsView } from "../../kit/HapticsView";
import { Touchable } from "../../kit/Touchable";
import { StyleSheet } from "../../theme/StyleSheet";
import { colours } from "../shell/colours";
import { lightPress } from "../shell/haptics";
import { ZURText } from "../shell/ZURText";
import { ZURDayStatusType } from "../ZURTypes";
import { ZURTimelineRewards } from "./ZURTimelineRewards";

/** How wide a day is; the list counts on it. */
export const DAY_WIDTH = 52;

export interface ZURTimelineItemProps {
  /**
   * Goes back through onDatePress, so that the parent can tell which day was pressed even where
   * the date is missing.
   */
  index: number;
  date?: string;
  day?: string;
  month?: string;
  status?: string;
  trophies?: number;
  /**
   * The last day draws no line, as there is no next day to reach.
   */
  isLast?: boolean;
  isSelected?: boolean;
  onDatePress: (day: { date?: string; index: number }) => void;
}

/**
 * Anything but present and future, an undefined status included, looks like a past day. The sheets
 * are constants from further down, which works because this runs only while a day is drawn, after
 * the module has loaded.
 */
function looksOf(status?: string) {
  if (status === ZURDayStatusType.Present) return present;
  return status === ZURDayStatusType.Future ? future : past;
}

/** A day of the season, with a line to the next. */
export const ZURTimelineItem = memo(function ZURTimelineItem(props: ZURTimelineItemProps) {
  const { index, date, day, month, status, trophies, isLast, isSelected, onDatePress } = props;
  // In the style lists below later entries win, so the selected layers stand last. A selected
  // future day thus gets a white number of size 16 instead of a grey one of 14.
  const looks = looksOf(status);
  return (
    <HapticsView hapticsStyle={lightPress()}>
      <Touchable
        accessibilityLabel={undefined}
        role="radio"
        aria-checked={isSelected}
        onPress={() => onDatePress({ date, index })}
        style={styles.day}
      >
        <ZURText style={[styles.month, looks.month]}>{month}</ZURText>
        <View style={styles.box}>
          {!isLast && <View style={[styles.connector, looks.connector]} />}
          <View
            style={[styles.circle, looks.circle, isSelected && styles.selected, isSelected && looks.selected]}
          >
            <ZURText
              style={[
                styles.number,
                looks.number,
                isSelected && styles.selectedNumber,
                isSelected && looks.selectedNumber,
              ]}
            >
              {day}
            </ZURText>
          </View>
        </View>
        {trophies ? <ZURTimelineRewards count={trophies} /> : null}
      </Touchable>
    </HapticsView>
  );
});

/**
 * A selected circle grows from 32 to 40 within a box that stays 44 high, so a choice moves nothing
 * around it. The connector's top is (44 - 1.5) / 2 = 21.25, the middle of the box. It runs from
 * the centre of this day to that of the next, and is drawn before the circle, which covers its
 * beginning.
 */
const styles = StyleSheet.create({
  day: { width: DAY_WIDTH, alignItems: "center" },
  month: { height: 16, fontSize: 12, lineHeight: 16, textTransform: "uppercase" },
  box: { width: DAY_WIDTH, height: 44, alignItems: "center", justifyContent: "center" },
  connector: { position: "absolute", top: 21.25, start: DAY_WIDTH / 2, width: DAY_WIDTH, height: 1.5 },
  circle: {
    width: 32,
    height: 32,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1.5,
    borderRadius: 16,
  },
  selected: { width: 40, height: 40, borderRadius: 20 },
  number: { fontSize: 14 },
  selectedNumber: { fontSize: 16 },
});

/**
 * The connector belongs to the day it starts from, so the yellow lines of past days lead up to the
 * present one.
 */
const past = StyleSheet.create({
  month: { color: "$zarnGrey2" },
  circle: { backgroundColor: "#43441B", borderColor: "$yellowColor" },
  selected: {},
  number: { color: "$whiteColor" },
  selectedNumber: {},
  connector: { backgroundColor: "$yellowColor" },
});

const present = StyleSheet.create({
  month: { color: "$yellowColor" },
  circle: { backgroundColor: "$yellowColor", borderColor: "$yellowColor" },
  selected: {},
  number: { fontWeight: "600", color: "$blackColor" },
  selectedNumber: {},
  connector: { backgroundColor: colours.line },
});

/**
 * Only here does a selection change colours; past and present days just grow.
 */
const future = StyleSheet.create({
  month: { color: "$zarnGrey2" },
  circle: { backgroundColor: colours.page, borderColor: colours.line },
  selected: { borderColor: "#FEEE00" },
  number: { color: "$zarnGrey2" },
  selectedNumber: { color: "$whiteColor" },
  connector: { backgroundColor: colours.line },
});
