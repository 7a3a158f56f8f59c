/*
 * Draws a product's highlights and then its description inside one block that can fold, leaving
 * out whichever of the two is empty. The daily marketplace differs in headings, bullets and
 * spacing; the component asks for it when drawn, and the styles ask through functions.
 */
import { View } from "react-native";
import { I18n } from "../../../i18n/I18n";
import { HtmlView } from "../../../kit/HtmlView";
import { ShowMoreContent } from "../../../kit/ShowMoreContent";
import { Text } from "../../../kit/Text";
import { Marketplace } from "../../../marketplace/Marketplace";
import { StyleSheet } from "../../../theme/StyleSheet";

export interface OverviewProps {
  /** Text with mark-up. */
  overview: string;
  /**
   * Plain texts, one line each. They are keyed by position, so equal texts do no harm.
   */
  features: readonly string[];
  /** A long text folds again when it changes. */
  customKey?: string;
}

/**
 * Shared by the highlights and by the nodes of the description, so that both can be selected and
 * grow with the system's font size.
 */
const selectable = { selectable: true, allowFontScaling: true };

/** The product in words: its highlights and its description. */
export function Overview({ overview, features, customKey }: OverviewProps) {
  const isDaily = Marketplace.isDaily();
  // A new customKey makes React build ShowMoreContent anew, which drops its state. Without a key
  // the same one stays, even if the text changes.
  return (
    <View style={styles.block}>
      <ShowMoreContent key={customKey}>
        {features.length > 0 ? (
          <View>
            {isDaily ? null : <Header title={I18n.t("highlights")} />}
            {features.map((feature, index) => (
              <Text
                key={index}
                {...selectable}
                style={[styles.feature, index === 0 && !isDaily && styles.firstFeature]}
              >
                {isDaily ? feature : `• ${feature}`}
              </Text>
            ))}
          </View>
        ) : null}
        {overview ? (
          <View style={features.length > 0 && styles.description}>
            <Header title={I18n.t(isDaily ? "details" : "overview")} />
            <HtmlView
              value={overview}
              nodeComponentProps={selectable}
              stylesheet={isDaily ? undefined : descriptionText}
            />
          </View>
        ) : null}
      </ShowMoreContent>
    </View>
  );
}

/**
 * Defined below its use, which works because Overview reads it only when drawn, after the whole
 * module has run.
 */
const Header = ({ title }: { title: string }) => (
  <Text allowFontScaling accessibilityRole="header" style={styles.header}>
    {title}
  </Text>
);

/**
 * Asks afresh at each call. The constant of the same name inside Overview hides it there, so only
 * the styles use this one.
 */
const isDaily = () => Marketplace.isDaily();

/**
 * For paragraphs outside the daily marketplace; there HtmlView gets no stylesheet from here.
 */
const descriptionText = StyleSheet.create({ p: { fontSize: 14, lineHeight: 22 } });

/**
 * Outside the daily marketplace the first highlight drops its margin, since the heading above
 * already leaves 8. In the daily one there is no such heading, and the first line keeps its 5. The
 * description gets its top margin only when highlights come before it.
 */
const styles = StyleSheet.create({
  block: { paddingHorizontal: "$edgeSpacing", paddingTop: () => (isDaily() ? "$edgeSpacing" : 20) },
  header: { marginBottom: 8, fontSize: 16, fontWeight: "bold" },
  feature: {
    marginTop: () => (isDaily() ? 5 : 8),
    fontSize: () => (isDaily() ? 13 : 14),
    lineHeight: () => (isDaily() ? 17 : 22),
  },
  firstFeature: { marginTop: 0 },
  description: { marginTop: () => (isDaily() ? "$edgeSpacing" : 24) },
});
