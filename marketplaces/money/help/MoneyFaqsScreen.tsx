/*
 * Loads the frequent questions once the screen is drawn and shows them as cards that unfold.
 * `useAPI` supplies the list, its state, an error and a way to load again, and `drawContent` turns
 * these into an error, placeholders or cards. Whether a card is open is known to that card alone,
 * so neither the screen nor the other cards take part in a press.
 */
import { useState } from "react";
import { ScrollView, View } from "react-native";
import { useAPI } from "../../../src/api/useAPI";
import { I18n } from "../../../src/i18n/I18n";
import { Collapsible } from "../../../src/kit/Collapsible";
import { ContainerLoadingPlaceholder } from "../../../src/kit/ContainerLoadingPlaceholder";
import { Image } from "../../../src/kit/Image";
import { Text } from "../../../src/kit/Text";
import { Touchable } from "../../../src/kit/Touchable";
import type { ScreenComponent, ScreenProps } from "../../../src/navigation/screens";
import { ScreenState } from "../../../src/store/states";
import { ThemeManager } from "../../../src/theme/ThemeManager";
import { present } from "../../../src/utils/present";
import { MoneyApiError } from "../MoneyApiError";
import { MoneyScreenWrapper } from "../MoneyScreenWrapper";
import { MoneyService } from "../MoneyServices";
import { MoneyUtil } from "../MoneyUtil";
import { MoneyStyleSheet } from "../theme/MoneyStyleSheet";
import MoneyThemeManager from "../theme/MoneyTheme";

/** What others have asked before. */
export const MoneyFaqsScreen: ScreenComponent = ({ navigator }: ScreenProps) => {
  // The result is read by position: the empty slot skips the fourth item, and `reload` has to stay
  // the fifth.
  const [faqs, screenState, error, , reload] = useAPI(MoneyService.getFaqs, undefined);
  const { screenWidth, edgeSpacing } = MoneyThemeManager.metrics;
  // Error and loading return early, so whatever state remains draws the list. An error replaces
  // the whole content, and its retry calls `reload`.
  const drawContent = () => {
    if (screenState === ScreenState.ERROR)
      return <MoneyApiError title={error} onRetry={() => void reload()} />;
    if (screenState === ScreenState.LOADING) {
      // The bars are as wide as the cards that follow, because the content has the same edge
      // spacing on both sides: a screen of 375 with a spacing of 16 gives 375 - 2 * 16 = 343.
      return Array.from({ length: 6 }, (_, index) => (
        <ContainerLoadingPlaceholder
          key={String(index)}
          width={screenWidth() - 2 * edgeSpacing()}
          height={50}
          styles={styles.placeholder}
        />
      ));
    }
    // The question is also the key, so questions have to differ for each card to keep its own open
    // state. A field that is undefined becomes an empty text.
    return present(faqs).map(({ question = "", answer = "" }) => (
      <Faq key={question} question={question} answer={answer} />
    ));
  };
  return (
    <MoneyScreenWrapper navigator={navigator} title={I18n.t("money_help")} hideHelpButton>
      <ScrollView contentContainerStyle={styles.content}>{drawContent()}</ScrollView>
    </MoneyScreenWrapper>
  );
};

MoneyFaqsScreen.options = () => MoneyUtil.getDefaultScreenOptions(false);

/**
 * Starts folded. Several cards may be open at once, since opening one doesn't close another. A
 * card that is unmounted, as when placeholders take the place of the list, forgets that it was
 * open.
 */
function Faq({ question, answer }: { question: string; answer: string }) {
  const [isOpen, setOpen] = useState(false);
  // Both icons are functions; the one that fits the state is called while drawing.
  const { arrowUp, arrowDown } = ThemeManager.icons;
  return (
    <View style={styles.card}>
      <Touchable
        accessibilityLabel={undefined}
        accessibilityState={{ expanded: isOpen }}
        onPress={() => setOpen(!isOpen)}
        style={styles.titleRow}
      >
        <Text allowFontScaling style={styles.question}>
          {question}
        </Text>
        <View style={styles.signPlace}>
          <Image source={(isOpen ? arrowUp : arrowDown)()} style={styles.sign} />
        </View>
      </Touchable>
      <Collapsible isCollapsed={!isOpen}>
        <Text allowFontScaling style={styles.answer}>
          {answer}
        </Text>
      </Collapsible>
    </View>
  );
}

/**
 * The question takes 90% of the row and the arrow 10%, so the two shares have to add up to no more
 * than the whole.
 */
const styles = MoneyStyleSheet.create({
  content: { gap: 10, padding: "$edgeSpacing", paddingBottom: "$safeAreaBottomSpacing + 25" },
  placeholder: { borderRadius: 12 },
  card: { padding: 16, overflow: "hidden", borderRadius: 12, backgroundColor: "$whiteColor" },
  titleRow: { flexDirection: "row", alignItems: "center" },
  question: { width: "90%", fontSize: 16, lineHeight: 22, fontWeight: "600", color: "$charcoalGreyColor" },
  signPlace: { width: "10%", alignItems: "flex-end" },
  sign: { width: 16, height: 16 },
  answer: { paddingTop: 10, fontSize: 14, lineHeight: 20, color: "$zarnGrey1" },
});
