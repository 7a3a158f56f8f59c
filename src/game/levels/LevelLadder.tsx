/*
 * Draws the levels as a horizontal row of rungs, each a quarter of the screen wide, joined by a
 * line that fills as trophies come in. The ladder finds the customer's level by title, scrolls
 * towards it once after mounting, and works out each rung's percentage. A rung then chooses its
 * badge, mark and colours from its own status and credit. Scroll, rung and line all build on the
 * same quarter, so a change to one of these widths has to be made in all of them.
 */
import { useEffect, useRef } from "react";
import { I18nManager, ScrollView, View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Gradient } from "../../kit/Gradient";
import { Image } from "../../kit/Image";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { present } from "../../utils/present";
import type { LevelFields, ZURLevel } from "../PredictionData";
import { colours } from "../shell/colours";
import { ZURText } from "../shell/ZURText";
import { ZURLevelStatusType } from "../ZURTypes";
import { ZURUtil } from "../ZURUtil";
import { creditText } from "./levelMessages";
import { levelName } from "./levelName";

interface Props extends Pick<LevelFields, "allLevels" | "level" | "nextLevel"> {
  trophies: number;
  /** On the rewards page it has large badges; above the matches, small ones. */
  isLarge?: boolean;
}

/**
 * Milliseconds from mounting to the scroll, which give the list time to be laid out; a scroll
 * before that has nothing to move.
 */
const untilItIsThere = 300;
const { Previous, Current, Next } = ZURLevelStatusType;

/** All levels side by side, and the way that the customer has come. */
export function LevelLadder({ allLevels, level, nextLevel, trophies, isLarge = false }: Props) {
  const levels = present(allLevels);
  const list = useRef<ScrollView>(null);
  // This is -1 when no title matches. The scroll below then stays at the beginning, as it does for
  // the first level.
  const place = levels.findIndex(({ title }) => title === level);
  // This ref and the next keep the values of the first render, so the effect can read them without
  // depending on them. A later change of level doesn't move the list under the customer's finger.
  const firstPlace = useRef(place);
  const count = useRef(levels.length);
  useEffect(() => {
    const timer = setTimeout(() => {
      const width = ThemeManager.metrics.screenWidth();
      // The furthest that the list can scroll: seven levels on a screen 360 wide take 630, which
      // leaves 270. Four levels or fewer fit, and the result is 0.
      const room = Math.max(0, (count.current * width) / 4 - width);
      // Moves a third of the screen for each place after the second, within 0 and the room. At a
      // width of 360, index 2 gives 120, and index 4 gives 360, cut to 270. From right to left the
      // offset is mirrored: 120 becomes 270 - 120 = 150.
      const offset = Math.min(room, Math.max(0, (width / 3) * (firstPlace.current - 1)));
      // Phones count from the left in both directions.
      list.current?.scrollTo({ x: I18nManager.isRTL ? room - offset : offset, animated: true });
    }, untilItIsThere);
    // Leaving before the delay is over cancels the scroll.
    return () => clearTimeout(timer);
  }, []);
  return (
    <View>
      <ScrollView ref={list} horizontal showsHorizontalScrollIndicator={false}>
        {levels.map((one, index) => (
          <Rung
            key={one.title ?? index}
            level={one}
            progress={index < levels.length - 1 ? ZURUtil.getPrecentage(one, nextLevel, trophies) : undefined}
            isLarge={isLarge}
          />
        ))}
      </ScrollView>
      <View pointerEvents="none" style={[styles.fade, styles.start]}>
        <Gradient from={colours.panel} to="rgba(27, 33, 44, 0)" />
      </View>
      <View pointerEvents="none" style={[styles.fade, styles.end]}>
        <Gradient from="rgba(27, 33, 44, 0)" to={colours.panel} />
      </View>
    </View>
  );
}

interface RungProps {
  level: ZURLevel;
  /** Of the way to the next one, in per cent; the last has none. */
  progress?: number;
  isLarge: boolean;
}

function Rung({ level, progress, isLarge }: RungProps) {
  const { title, status, badges, credit = 0 } = level;
  // Decided by the credit and not by the title: a level with no credit, or 0, gets no credit
  // badge, trophy count or check.
  const isRookie = credit <= 0;
  const { icons } = ThemeManager;
  // Later entries win over earlier ones. A level whose status is neither previous nor next is
  // drawn bold, so a missing status looks current here.
  const titleStyle = [
    styles.title,
    status === Previous && (isLarge ? styles.passed : styles.quiet),
    status === Next && !isLarge && styles.quiet,
    status !== Previous && status !== Next && styles.current,
  ];
  // Unlike the bold title, the check needs an explicit status; without one the rung keeps its dot.
  const hasCheck = !isRookie && (status === Current || status === Previous);
  // The credit row keeps its height even when it is empty, so that the dots of all rungs stay
  // level. In large badges the first space of the credit becomes a line break, to fit the narrow
  // square. The line comes before the dot or check and is therefore painted beneath it.
  return (
    <View style={styles.rung}>
      <View style={[styles.creditRow, isLarge && styles.largeCreditRow]}>
        {!isRookie && (
          <View
            style={[
              styles.credit,
              isLarge && styles.largeCredit,
              status === Previous && styles.passedCredit,
              status === Next && styles.nextCredit,
            ]}
          >
            <ZURText
              weight="semibold"
              style={[
                styles.creditText,
                isLarge && styles.largeText,
                status === Previous && styles.quietCredit,
              ]}
            >
              {isLarge ? creditText(level).replace(/\s/, "\n") : creditText(level)}
            </ZURText>
          </View>
        )}
      </View>
      <View style={styles.dotRow}>
        {progress !== undefined && (
          <View style={styles.line}>
            {(status === Current || status === Previous) && progress > 0 && (
              <View style={[styles.progress, { width: `${progress}%` }]} />
            )}
          </View>
        )}
        {hasCheck ? (
          <Image source={icons.zurTimelineCheck()} style={styles.check} />
        ) : (
          <View style={[styles.dot, isRookie && styles.rookie]} />
        )}
      </View>
      <View style={styles.titleRow}>
        <ZURText style={titleStyle}>{levelName(title)}</ZURText>
        {!isRookie && (
          <>
            <Image source={icons.zurTrophy()} style={styles.trophy} />
            <ZURText style={titleStyle}>{I18n.t("zur_x", { count: badges ?? 0 })}</ZURText>
          </>
        )}
      </View>
    </View>
  );
}

/**
 * The line starts at an eighth of the screen, the middle of its rung, and is a quarter long, so it
 * ends in the middle of the next. At a width of 360 it runs from 45 to 135, and a progress of 50
 * fills 45 of those 90.
 */
const styles = StyleSheet.create({
  rung: { width: "$screenWidth / 4", alignItems: "center" },
  creditRow: { height: 22, justifyContent: "center" },
  largeCreditRow: { height: 40 },
  credit: {
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderWidth: 1,
    borderColor: colours.green,
    borderRadius: 10,
    backgroundColor: colours.green,
  },
  largeCredit: {
    width: 36,
    height: 36,
    alignItems: "center",
    justifyContent: "center",
    paddingHorizontal: 0,
    borderRadius: 8,
  },
  passedCredit: { borderColor: "#2E3746", backgroundColor: "#2E3746" },
  nextCredit: { backgroundColor: colours.panel },
  creditText: { fontSize: 11, lineHeight: 14, textAlign: "center", color: "$whiteColor" },
  largeText: { fontSize: 10, lineHeight: 12 },
  quietCredit: { color: "$zarnGrey2" },
  dotRow: { height: 28, alignSelf: "stretch", alignItems: "center", justifyContent: "center" },
  line: {
    position: "absolute",
    start: "$screenWidth / 8",
    width: "$screenWidth / 4",
    height: 2,
    backgroundColor: "#777B84",
  },
  progress: { height: 2, backgroundColor: colours.green },
  check: { width: 20, height: 20, borderRadius: 10, backgroundColor: colours.panel },
  dot: { width: 14, height: 14, borderRadius: 7, backgroundColor: colours.line },
  rookie: { backgroundColor: colours.green },
  titleRow: { flexDirection: "row", alignItems: "center", gap: 2 },
  title: { fontSize: 11, lineHeight: 16, color: "$whiteColor" },
  quiet: { color: "#777474" },
  passed: { color: "#7E859B" },
  current: { fontWeight: "bold" },
  trophy: { width: 12, height: 12 },
  fade: { position: "absolute", top: 0, bottom: 0, width: 24 },
  start: { start: 0 },
  end: { end: 0 },
});
