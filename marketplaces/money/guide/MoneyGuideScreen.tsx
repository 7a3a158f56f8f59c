/*
 * Introduces Money in three pages that lie side by side and slide across the screen. `index` is
 * the one thing that changes: the effect moves the whole row to match it, and the buttons follow
 * from it. The pages only go forward, and both skipping and finishing call `onComplete`, which
 * leaves the closing to the opener.
 */
import { useEffect, useRef, useState } from "react";
import { Animated, I18nManager, ScrollView, View } from "react-native";
import { I18n } from "../../../src/i18n/I18n";
import { Animation } from "../../../src/kit/Animation";
import { Button } from "../../../src/kit/Button";
import { Image } from "../../../src/kit/Image";
import { Text } from "../../../src/kit/Text";
import { useStillness } from "../../../src/kit/useStillness";
import type { ScreenComponent, ScreenProps } from "../../../src/navigation/screens";
import { useAppSelector } from "../../../src/store/AppHooks";
import { MoneyPrimaryButton } from "../MoneyPrimaryButton";
import { MoneyScreenWrapper } from "../MoneyScreenWrapper";
import { MoneyUtil } from "../MoneyUtil";
import MoneyThemeManager from "../theme/MoneyTheme";
import { styles } from "./styles";

export interface MoneyGuideScreenProps extends ScreenProps {
  /** The customer has seen it all, or enough. */
  onComplete: () => void;
}

/**
 * How long one page takes to slide in; `useStillness` can bring it down to 0.
 */
const TURN = 300;

/** The pictures are counted from the last page on. Egypt has none yet. */
function picturesOf(country: string) {
  // The entries are functions, called only when a page is drawn. The first page thus shows the
  // picture numbered 3, and the last one the picture numbered 1.
  const { images } = MoneyThemeManager;
  if (country === "sa") return [images.moneySarGuide3, images.moneySarGuide2, images.moneySarGuide1];
  // A country that isn't known yet is treated like `ae`.
  if (country === "ae" || !country)
    return [images.moneyAedGuide3, images.moneyAedGuide2, images.moneyAedGuide1];
  // With an empty list `pictures[page]` is undefined, and the page shows its texts without a
  // picture.
  return [];
}

const texts = [
  ["money_guide_page1_title1", "money_guide_page1_title2", "money_guide_page1_description"],
  ["money_guide_page2_title1", "money_guide_page2_title2", "money_guide_page2_description"],
  ["money_guide_page3_title1", "money_guide_page3_title2", "money_guide_page3_description"],
] as const;

/** What Money is good for, in three pages. Its opener closes it. */
export const MoneyGuideScreen: ScreenComponent = ({ onComplete }: MoneyGuideScreenProps) => {
  const country = useAppSelector(({ settings }) => settings.country.code?.toLowerCase() ?? "");
  const [index, setIndex] = useState(0);
  // One value for the screen's whole life, so each slide starts from where the row stands.
  const offset = useRef(new Animated.Value(0)).current;
  const duration = useStillness() ? 0 : TURN;
  const width = MoneyThemeManager.metrics.screenWidth();
  // In a right-to-left layout the next page lies to the left, so the row has to move right. With a
  // width of 400, the third page (index 2) needs an offset of -800, or of 800 from right to left.
  const towardsEnd = I18nManager.isRTL ? 1 : -1;
  // Runs when the width changes, too, as the offset of the current page depends on it.
  useEffect(
    () => Animation.perform(offset, towardsEnd * index * width, duration),
    [offset, towardsEnd, index, width, duration],
  );

  const pictures = picturesOf(country);
  // Counted from the texts and not from the pictures, which can be missing: the last index is 2 in
  // any country.
  const isLast = index === texts.length - 1;
  return (
    <MoneyScreenWrapper hideBackButton hideHelpButton title="">
      <Animated.View style={[styles.pages, { transform: [{ translateX: offset }] }]}>
        {texts.map(([title1, title2, description], page) => (
          <View key={title1} aria-hidden={page !== index} style={styles.page}>
            <ScrollView contentContainerStyle={styles.content}>
              {pictures[page] ? (
                <Image source={pictures[page]()} resizeMode="contain" style={styles.picture} />
              ) : null}
              <View>
                <Text allowFontScaling style={styles.title}>
                  {I18n.t(title1)}
                </Text>
                <Text allowFontScaling style={styles.title}>
                  {I18n.t(title2)}
                </Text>
              </View>
              <Text allowFontScaling style={styles.description}>
                {I18n.t(description)}
              </Text>
              <View style={styles.dots}>
                {texts.map(([key], dot) => (
                  <View key={key} style={[styles.dot, dot === page && styles.currentDot]} />
                ))}
              </View>
            </ScrollView>
          </View>
        ))}
      </Animated.View>
      <View style={styles.buttons}>
        {isLast ? (
          <MoneyPrimaryButton title={I18n.t("money_guide_get_started")} onPress={onComplete} />
        ) : (
          <>
            <Button title={I18n.t("money_guide_skip")} onPress={onComplete} textStyle={styles.skip} />
            <MoneyPrimaryButton
              title={I18n.t("money_guide_next")}
              width="50%"
              onPress={() => setIndex((last) => Math.min(last + 1, texts.length - 1))}
            />
          </>
        )}
      </View>
    </MoneyScreenWrapper>
  );
};

MoneyGuideScreen.options = () => MoneyUtil.getDefaultScreenOptions(false);
