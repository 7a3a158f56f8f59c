/*
 * Shows the product's description and its specifications as tabs, leaving out a tab that would be
 * empty. Title and content are kept together in one list, which is split into two only for Tabs,
 * so their order can't drift apart.
 */
import { memo } from "react";
import { I18n } from "../../../i18n/I18n";
import { Tabs } from "../../../kit/Tabs";
import { StyleSheet } from "../../../theme/StyleSheet";
import { Overview } from "../../blocks/Overview";
import { Specifications } from "../../blocks/Specifications";
import type { ProductData } from "../../ProductDetailData";

/** The product in words and in figures. */
export const TabsRow = memo(function TabsRow({
  product,
  offerCode,
}: {
  product: ProductData;
  offerCode?: string;
}) {
  // The description may be missing, but features and specifications have to be arrays, as their
  // length is read.
  const { long_description: overview = "", feature_bullets: features, specifications } = product;
  const tabs = [
    ...(overview || features.length > 0
      ? [
          {
            title: "overview",
            view: <Overview overview={overview} features={features} customKey={offerCode} />,
          },
        ]
      : []),
    ...(specifications.length > 0
      ? [
          {
            title: "specifications",
            view: <Specifications specifications={specifications} customKey={offerCode} />,
          },
        ]
      : []),
  ];
  // With nothing to tell there is no strip either.
  if (tabs.length === 0) return null;
  // A changed number of tabs mounts Tabs anew, so a place chosen among two isn't carried over to
  // one.
  return (
    <Tabs
      key={tabs.length}
      tabs={tabs.map(({ title }) => I18n.t(title))}
      views={tabs.map(({ view }) => view)}
      customTabHeight={52}
      customTabBorderHeight={2}
      style={styles.strip}
      slideStyle={styles.view}
    />
  );
});

const styles = StyleSheet.create({ strip: { marginTop: 8 }, view: { paddingVertical: 0 } });
