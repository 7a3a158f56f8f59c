/*
 * Draws the fixed part of the gift card store: how it works, what the cards are good for, a hint
 * on redeeming, and questions with links to the full pages. The arrays at the top name pictures
 * and translation keys, and the component turns them into rows. Apart from the navigator for the
 * two links it takes no input, and it keeps no state.
 */
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { ThemeManager } from "../../theme/ThemeManager";
import { GiftCardsFAQSection } from "../GiftCardsFAQSection";
import { styles } from "./styles";

/**
 * The order here is the order on the screen, and it also decides the side of each picture. With
 * "as const" the picture names stay literal types, so images[picture] is checked by the compiler.
 */
const steps = [
  { picture: "giftCardsStepDesign", title: "gc_step_design_title", text: "gc_step_design_text" },
  { picture: "giftCardsStepReceiver", title: "gc_step_receiver_title", text: "gc_step_receiver_text" },
  { picture: "giftCardsStepSpend", title: "gc_step_spend_title", text: "gc_step_spend_text" },
] as const;

/**
 * Each name serves as the key of its row item and as the name of the image, so it must be unique
 * and exist in ThemeManager.images.
 */
const uses = [
  "giftCardsForPhones",
  "giftCardsForShoes",
  "giftCardsForHome",
  "giftCardsForGames",
  "giftCardsForGroceries",
  "giftCardsForFood",
] as const;

/**
 * Each number completes two translation keys, as 3 does for gc_faq_question_3 and gc_faq_answer_3.
 * A further question needs both texts as well as its number.
 */
const questions = [1, 2, 3, 4, 5];

/** What the store says about itself. */
export function GiftCardsStaticContent({ navigator }: { navigator: ScreenNavigator }) {
  // From a text scale of 1.4 on, the steps lose their pictures, and with them the extra padding
  // that keeps the words clear of them. The uses and the redeem picture stay.
  const { images, metrics } = ThemeManager;
  /** Large words need the room. */
  const hasPictures = metrics.textScale() < 1.4;
  // Both links open the same loader screen and differ only in the path they pass.
  const open = (unstructured: string) =>
    void navigator.push({ screen: "zarn.DynamicLoaderScreen", passProps: { unstructured } });
  // Built on each render, so the texts follow the current language. All rows start closed.
  const data = {
    title: I18n.t("gc_faq_title"),
    rows: questions.map((number) => ({
      header: I18n.t(`gc_faq_question_${number}`),
      body: I18n.t(`gc_faq_answer_${number}`),
      isCollapsed: true,
    })),
  };
  // The steps alternate by index: 0 and 2 keep the base styles with the picture at the end, while
  // 1 takes the "other" styles with the picture at the start. The words get their wide padding on
  // the side of the picture, so the three choices by index must change together.
  return (
    <>
      <View style={styles.steps}>
        <Text allowFontScaling accessibilityRole="header" style={styles.title}>
          {I18n.t("gc_how_it_works")}
        </Text>
        {steps.map(({ picture, title, text }, index) => (
          <View key={picture} style={[styles.step, index % 2 === 1 && styles.otherStep]}>
            {hasPictures ? (
              <View style={styles.pictureColumn}>
                <Image
                  source={images[picture]()}
                  resizeMode="contain"
                  style={[styles.picture, index % 2 === 1 && styles.otherPicture]}
                />
              </View>
            ) : null}
            <View
              style={[
                styles.words,
                hasPictures && (index % 2 === 1 ? styles.wordsAfterPicture : styles.wordsBeforePicture),
              ]}
            >
              <Text allowFontScaling style={styles.stepTitle}>
                {I18n.t(title)}
              </Text>
              <Text allowFontScaling style={styles.stepText}>
                {I18n.t(text)}
              </Text>
            </View>
          </View>
        ))}
      </View>

      <View style={styles.uses}>
        <Text allowFontScaling accessibilityRole="header" style={styles.smallTitle}>
          {I18n.t("gc_uses_title")}
        </Text>
        <View style={styles.useRows}>
          {uses.map((use) => (
            <Image key={use} source={images[use]()} resizeMode="contain" style={styles.use} />
          ))}
        </View>
      </View>

      <View style={styles.redeem}>
        <Image source={images.giftCardsRedeem()} resizeMode="contain" style={styles.redeemPicture} />
        <Text allowFontScaling style={styles.redeemText}>
          {I18n.t("gc_redeem_hint")}
        </Text>
      </View>

      <View style={styles.questions}>
        <GiftCardsFAQSection data={data} />
        <Button
          title={I18n.t("gc_faq_all")}
          onPress={() => open("/gift-card-questions")}
          style={styles.allQuestions}
          textStyle={styles.link}
        />
        <Button
          title={I18n.t("gc_terms")}
          onPress={() => open("/gift-card-terms")}
          style={styles.terms}
          textStyle={styles.greyLink}
        />
      </View>
    </>
  );
}
