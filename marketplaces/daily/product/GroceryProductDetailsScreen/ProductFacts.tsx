/*
 * Draws the lower part of the product's sheet: the description with its pills, then the table of
 * specifications. Each section is left out, heading and all, when it has nothing to show.
 * `Description` keeps its own state for folding a long text, so opening it redraws neither the
 * pills nor the table.
 */
import { useState } from "react";
import { View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { Button } from "../../../../src/kit/Button";
import { HorizontalScrollView } from "../../../../src/kit/HorizontalScrollView";
import { HtmlView } from "../../../../src/kit/HtmlView";
import { Image } from "../../../../src/kit/Image";
import { Text } from "../../../../src/kit/Text";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { present } from "../../../../src/utils/present";
import type { GroceryProductDetailData } from "../GroceryProductDetailData";
import { styles } from "./styles";

/**
 * Counted in characters of the source, mark-up included, not in lines on the screen.
 */
const LONG = 120;
/**
 * Kept outside the component, so each render passes the same object.
 */
const CUT = { numberOfLines: 2 };

/** The view that draws it brings a paragraph of its own. */
const withoutParagraph = (html: string) =>
  html.startsWith("<p>") ? html.replace("<p>", "").replace("</p>", "") : html;

/** What is in it, how fresh it is, and where it comes from. */
export function ProductFacts({ item }: { item: GroceryProductDetailData }) {
  // Only the first opening and the first closing tag go: "<p>Fresh milk</p>" becomes "Fresh milk",
  // while further paragraphs keep theirs. A missing description becomes an empty string, which
  // hides it.
  const description = withoutParagraph(item.long_description ?? "");
  const pills = present(item.pills);
  const specifications = present(item.specifications);
  // Either a description or one pill is enough for the details heading. Pills are keyed by their
  // value and specifications by their name, so these have to differ within one product.
  return (
    <>
      {description || pills.length > 0 ? (
        <View style={[styles.block, styles.divided]}>
          <Text accessibilityRole="header" style={styles.header}>
            {I18n.t("details")}
          </Text>
          {description ? <Description text={description} /> : null}
          {pills.length > 0 ? (
            <HorizontalScrollView
              data={pills}
              keyExtractor={({ value }) => value}
              showsHorizontalScrollIndicator={false}
              style={styles.pills}
              renderItem={({ item: { value } }) => <Text style={styles.pill}>{value}</Text>}
            />
          ) : null}
        </View>
      ) : null}
      {specifications.length > 0 ? (
        <View style={[styles.block, styles.divided]}>
          <Text accessibilityRole="header" style={styles.header}>
            {I18n.t("specifications")}
          </Text>
          {specifications.map(({ name, value }) => (
            <View key={name} style={styles.specification}>
              <Text style={styles.specificationName}>{name}</Text>
              <Text style={styles.specificationValue}>{value}</Text>
            </View>
          ))}
        </View>
      ) : null}
    </>
  );
}

function Description({ text }: { text: string }) {
  const [isExpanded, setExpanded] = useState(false);
  // A text of 120 characters is shown whole and has no button; one of 121 starts cut to two lines.
  // Opening it passes no line limit at all, and closing it brings the limit back.
  const isLong = text.length > LONG;
  const { groceryshowLessArrow, groceryshowMoreArrow } = ThemeManager.icons;
  return (
    <>
      <HtmlView value={text} nodeComponentProps={isLong && !isExpanded ? CUT : undefined} />
      {isLong ? (
        <Button
          title={I18n.t(isExpanded ? "grocery_show_less" : "grocery_show_more")}
          accessibilityState={{ expanded: isExpanded }}
          onPress={() => setExpanded(!isExpanded)}
          renderAfter={() => (
            <Image
              source={isExpanded ? groceryshowLessArrow() : groceryshowMoreArrow()}
              style={styles.arrow}
            />
          )}
          style={styles.more}
          textStyle={styles.moreText}
        />
      ) : null}
    </>
  );
}
