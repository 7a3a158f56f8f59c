/*
 * Shows the details of a product in up to three tabs: a table of specifications, a list of
 * highlights and a long description. The candidates stand in a fixed order and the empty ones drop
 * out. Titles, views and the starting tab are all taken from the list that remains, which keeps
 * them in step. If none remains, nothing is drawn.
 */
import { View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { HtmlView } from "../../../../src/kit/HtmlView";
import { Tabs } from "../../../../src/kit/Tabs";
import { Text } from "../../../../src/kit/Text";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { present } from "../../../../src/utils/present";
import { presentTexts } from "../../../../src/utils/presentTexts";
import type { InstantProductDetails } from "../../catalog/InstantProductDetails";

/** The product in figures, in short and at length. What the server leaves out has no tab. */
export function InstantProductSpecifications({ product }: { product: InstantProductDetails }) {
  // A missing list ends up with length 0, the same as an empty one, so both lead to no tab.
  const specifications = present(product.specifications);
  const featureBullets = presentTexts(product.featureBullets);
  const { longDesc, defaultTab } = product;
  // An entry is either a tab or what && left behind: false for an empty list, an empty string or
  // undefined for the description. The filter removes exactly these, so a product with only a
  // description goes from [false, false, tab] to [tab].
  const tabs = [
    specifications.length > 0 && {
      code: "specifications",
      title: I18n.t("specifications"),
      view: specifications.map(({ name, value }, index) => (
        <View key={index} style={[styles.row, index % 2 === 0 && styles.tinted]}>
          <Text selectable style={[styles.cell, styles.name]}>
            {name}
          </Text>
          <Text selectable style={styles.cell}>
            {value}
          </Text>
        </View>
      )),
    },
    featureBullets.length > 0 && {
      code: "featureBullets",
      title: I18n.t("highlights"),
      view: featureBullets.map((feature, index) => (
        <Text key={index} selectable style={styles.feature}>
          • {feature}
        </Text>
      )),
    },
    longDesc && {
      code: "longDesc",
      title: I18n.t("overview"),
      view: <HtmlView value={longDesc} stylesheet={{ p: styles.description }} style={styles.words} />,
    },
  ].filter((tab) => tab !== false && tab !== "" && tab !== undefined);
  // Tabs without a single title would leave an empty bar with its margin.
  if (tabs.length === 0) return null;
  // The starting index is counted among the remaining tabs. With specifications and longDesc left,
  // a defaultTab of "longDesc" gives 1. One that is missing or was dropped gives -1, which
  // Math.max lifts to 0, the first tab.
  return (
    <Tabs
      tabs={tabs.map(({ title }) => title)}
      views={tabs.map(({ view }) => view)}
      initialActiveTabIndex={Math.max(
        0,
        tabs.findIndex(({ code }) => code === defaultTab),
      )}
      style={styles.tabs}
      slideStyle={styles.slide}
      activeStyle={styles.activeTab}
      activeTextStyle={styles.activeTitle}
    />
  );
}

/**
 * Rows 0, 2, 4 and so on are tinted, so the table begins with a tinted one. Both cells have the
 * same flex and share the width equally. The description style applies to the paragraphs inside
 * the HTML, while words sets the space around it.
 */
const styles = StyleSheet.create({
  tabs: { marginTop: 12 },
  activeTab: { borderBottomColor: "$instantCTAColor" },
  activeTitle: { color: "$instantCTAColor" },
  slide: { paddingVertical: 12 },
  row: { flexDirection: "row", gap: 12, paddingVertical: 10, paddingHorizontal: "$edgeSpacing" },
  tinted: { backgroundColor: "$instantScreensBGColor" },
  cell: { flex: 1 },
  name: { color: "$steelColor" },
  feature: { paddingHorizontal: "$edgeSpacing", paddingVertical: 4, lineHeight: 20 },
  words: { paddingHorizontal: "$edgeSpacing" },
  description: { fontSize: 16, lineHeight: 23 },
});
