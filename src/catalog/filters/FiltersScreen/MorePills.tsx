/*
 * Shows the remaining filters as a strip of pills that scrolls sideways under a heading. It keeps
 * no state: what the pills need to read and change the search is passed straight through to each
 * of them.
 */
import { ScrollView, View } from "react-native";
import { I18n } from "../../../i18n/I18n";
import { Text } from "../../../kit/Text";
import type { CatalogNavPill } from "../../CatalogPageData";
import { CatalogListNavPill, type CatalogListNavPillProps } from "../CatalogListNavPill";
import { sectionStyles } from "./sectionStyles";

/**
 * Props that are the same for all pills, taken from the pill's own type so that both stay in step.
 */
type Shared = "search" | "facets" | "canonicalUrl" | "navigator" | "onApplyFilter" | "selectedFromItem";

interface Props extends Pick<CatalogListNavPillProps, Shared> {
  pills: readonly CatalogNavPill[];
}

export function MorePills({ pills, ...shared }: Props) {
  // Leaves out the heading too, which would otherwise stand above an empty strip.
  if (pills.length === 0) return null;
  // Each pill also learns its index and the length of the strip. The index is part of the key, so
  // pills with the same code do not clash.
  return (
    <View style={sectionStyles.section}>
      <Text allowFontScaling accessibilityRole="header" style={sectionStyles.title}>
        {I18n.t("more_filters")}
      </Text>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} style={sectionStyles.strip}>
        {pills.map((pill, index) => (
          <CatalogListNavPill
            {...shared}
            key={`${pill.code}-${index}`}
            navPill={pill}
            index={index}
            length={pills.length}
          />
        ))}
      </ScrollView>
    </View>
  );
}
