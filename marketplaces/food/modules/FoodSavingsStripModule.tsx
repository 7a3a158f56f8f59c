/*
 * Shows a module header whose title can be a sum of money that climbs from a start to an end
 * value. The module decides whether there is anything to count and then places `Savings` where the
 * title would be. `Savings` keeps its elapsed seconds in the row's memory, and a timer turns them
 * into an amount through `amountAt`. Counting goes on only while the row is in view and resumes
 * from the stored seconds.
 */
import { useEffect, useState } from "react";
import { I18nManager, View } from "react-native";
import { AnalyticsZAT } from "../../../src/analytics/AnalyticsZAT";
import type { Frame } from "../../../src/cms/CmsPage";
import { ModuleWrapper } from "../../../src/cms/ModuleWrapper";
import type { ModuleInputs } from "../../../src/cms/moduleTable";
import { isFirstTime, rowMemory } from "../../../src/cms/rowMemory";
import { AnimatedNumbers } from "../../../src/kit/AnimatedNumbers";
import { Image } from "../../../src/kit/Image";
import { Text } from "../../../src/kit/Text";
import { useVisibleEffect } from "../../../src/navigation/useVisibleEffect";
import { useAppSelector } from "../../../src/store/AppHooks";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { amountOf } from "../../../src/utils/amountOf";

export interface SavingsStrip extends Frame {
  startValue?: number;
  endValue?: number;
  durationSeconds?: number;
  iconUrl?: string;
}

/**
 * Milliseconds between two amounts. `AnimatedNumbers` is given a new target at this pace, not on
 * each frame.
 */
const STEP = 1500;
const NO_BREAK_SPACE = "\u00a0";

/**
 * `durationSeconds` must not be 0 here, as 0 / 0 would give NaN. The module ensures this by
 * leaving `Savings` out without a duration.
 */
function amountAt({ startValue = 0, endValue = 0, durationSeconds = 0 }: SavingsStrip, seconds: number) {
  const start = amountOf(startValue);
  // Capped at 1, so a late tick cannot run past the end. From 100 to 200 in 10 seconds, second 3
  // gives 100 + 0.3 * 100 = 130, and second 12 gives 200.
  const progress = Math.min(1, seconds / durationSeconds);
  return Math.round(start + progress * (amountOf(endValue) - start));
}

/** An amount that grows before the customer's eyes, from the first time that it is in sight. */
function Savings({ strip, isInView }: { strip: SavingsStrip; isInView: boolean }) {
  // State holds the object itself, which the timer changes in place. That draws nothing;
  // `setAmount` does. The amount below starts from the stored seconds, not from the beginning.
  const [clock] = useState(() => rowMemory(strip, "savings", () => ({ seconds: 0 })));
  const [amount, setAmount] = useState(() => amountAt(strip, clock.seconds));
  useVisibleEffect(() => {
    if (!isInView) return undefined;
    // Moves the start back by what was already counted, so time out of view is left out. With 4.5
    // seconds stored, the start lies 4500 ms ago and the next tick comes at about 6.
    const begun = Date.now() - 1000 * clock.seconds;
    let frame = 0;
    const timer = setInterval(() => {
      // Taken from the real time rather than by adding 1.5, so delayed ticks do not slow the
      // count.
      clock.seconds = (Date.now() - begun) / 1000;
      frame = requestAnimationFrame(() => setAmount(amountAt(strip, clock.seconds)));
      // Stops the timer alone. The frame requested just before still runs and sets the final
      // amount.
      if (clock.seconds >= (strip.durationSeconds ?? 0)) clearInterval(timer);
    }, STEP);
    // Both have to go: a frame already requested would otherwise still set the amount after the
    // timer has been cleared.
    return () => {
      clearInterval(timer);
      cancelAnimationFrame(frame);
    };
  }, [strip, clock, isInView]);

  const currency = useAppSelector(({ settings }) => settings.country.currencyName);
  // Currency and number are separate elements, so their order is set by hand: the unit goes before
  // the number, or after it in a right-to-left layout, with the space always on the number's side.
  const unit = <Text style={styles.amount}>{[currency, NO_BREAK_SPACE]}</Text>;
  return (
    <View style={styles.row}>
      {I18nManager.isRTL ? null : unit}
      <AnimatedNumbers animateToNumber={amount} includeComma fontStyle={styles.amount} />
      {I18nManager.isRTL ? <Text style={styles.amount}>{[NO_BREAK_SPACE, currency]}</Text> : null}
    </View>
  );
}

/** What everyone saved, counted up. */
export function FoodSavingsStripModule({ item, isInScreenBounds, ...page }: ModuleInputs) {
  const strip: SavingsStrip = item;
  const { startValue, endValue, durationSeconds, iconUrl, moduleHeader, widgetCode } = strip;
  const { isHomeScreen } = page;
  useEffect(() => {
    if (!isInScreenBounds || !isFirstTime(item, "impression")) return;
    AnalyticsZAT.track("savings_widget", { pn: isHomeScreen ? "Home_page" : "", wc: widgetCode });
  }, [item, isInScreenBounds, isHomeScreen, widgetCode]);

  // Needs a duration and at least one amount that is not zero. Otherwise the header keeps its
  // ordinary title; with an amount, the title text moves down to the subtitle.
  const hasAmount = durationSeconds && [startValue, endValue].some(amountOf);
  // `Savings` works out its first amount once per mount, so changed values have to mount it anew.
  // Values 100, 200 and 10 give the key "100,200,10".
  const key = [startValue, endValue, durationSeconds].join();
  return (
    <ModuleWrapper
      item={{ ...item, moduleHeader: moduleHeader ?? {} }}
      navigator={page.navigator}
      canonicalUrl={page.canonicalUrl}
      isHomeScreen={isHomeScreen}
      customTitleNode={
        hasAmount ? <Savings key={key} strip={strip} isInView={isInScreenBounds} /> : undefined
      }
      subTitleNode={hasAmount ? moduleHeader?.titleText : undefined}
      headerIcon={
        iconUrl ? (
          <View style={styles.icon}>
            {isInScreenBounds ? <Image source={iconUrl} style={styles.icon} /> : null}
          </View>
        ) : undefined
      }
    />
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center" },
  amount: { fontSize: 22, lineHeight: 28, fontWeight: "bold", color: "$foodChineseBlack" },
  icon: { width: 38, height: 38 },
});
