/*
 * Shows a popup about subscription savings with a fixed heading and picture, a title and message
 * from the caller's data, and a link to learn more. The sheet props and leaveFor come from one
 * useSheet call: the props go to the Overlay, and the link hands onLearnMore to leaveFor instead
 * of calling it directly.
 */
import { I18n } from "../../../../../src/i18n/I18n";
import { Button } from "../../../../../src/kit/Button";
import { HtmlView } from "../../../../../src/kit/HtmlView";
import { Image } from "../../../../../src/kit/Image";
import { Overlay, useSheet } from "../../../../../src/kit/Overlay";
import { Text } from "../../../../../src/kit/Text";
import type { ScreenProps } from "../../../../../src/navigation/screens";
import { StyleSheet } from "../../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../../src/theme/ThemeManager";
import type { DailySubscriptionDiscountData } from "../DailySubscriptionData";

export interface DailySubscriptionSavingsScreenProps extends ScreenProps {
  /**
   * May be left out: the popup then has no subtitle and an empty message, but keeps its heading,
   * picture and link.
   */
  data?: DailySubscriptionDiscountData;
  /**
   * Reaches the caller by way of leaveFor, so it belongs to leaving this popup and isn't a plain
   * press handler.
   */
  onLearnMore: () => void;
}

/** Explains what a subscription saves. */
export function DailySubscriptionSavingsScreen(props: DailySubscriptionSavingsScreenProps) {
  // The default lets data.title and data.message be read without a check when the caller passes
  // nothing.
  const { navigator, data = {}, onLearnMore } = props;
  // Both parts must come from the same call, since leaveFor can act on this popup just through the
  // sheet props spread on the Overlay.
  const { sheet, leaveFor } = useSheet();
  return (
    <Overlay
      {...sheet}
      navigator={navigator}
      isPopup
      animationArbitraryHeight={600}
      contentContainerStyle={styles.content}
    >
      {() => (
        <>
          <Text allowFontScaling accessibilityRole="header" style={styles.title}>
            {I18n.t("daily_subscription_savings")}
          </Text>
          <Image source={ThemeManager.images.dailySubscriptionSavings()} style={styles.picture} />
          {data.title ? (
            <Text allowFontScaling style={styles.subtitle}>
              {data.title}
            </Text>
          ) : null}
          <HtmlView value={data.message} stylesheet={{ p: styles.message }} />
          <Button
            title={I18n.t("learn_more")}
            accessibilityRole="link"
            onPress={() => leaveFor(onLearnMore)}
            style={styles.link}
            textStyle={styles.linkText}
          />
        </>
      )}
    </Overlay>
  );
}

/**
 * The content is centred, so texts that can wrap also need textAlign; alignItems places the block,
 * not the lines within it.
 */
const styles = StyleSheet.create({
  content: { alignItems: "center", gap: 12, padding: 24 },
  title: { fontSize: 18, lineHeight: 24, fontWeight: "bold", textAlign: "center" },
  picture: { width: 96, height: 96 },
  subtitle: { fontSize: 15, lineHeight: 21, fontWeight: "bold", textAlign: "center" },
  message: { fontSize: 13, lineHeight: 19, textAlign: "center" },
  link: { minHeight: 44, justifyContent: "center" },
  linkText: { fontSize: 14, fontWeight: "bold", color: "$accentColor" },
});
