/*
 * Puts the title and hit count of a listing above a strip that scrolls sideways, with the delivery
 * control first and the filter pills after it. It keeps no state: a touch on either control builds
 * a changed search and hands it to the parent, whose new props then redraw the header. Parts
 * without content are left out, down to the whole bar.
 */
import { memo } from "react";
import { ScrollView, View } from "react-native";
import { I18n } from "../../../i18n/I18n";
import { Text } from "../../../kit/Text";
import type { ScreenNavigator } from "../../../navigation/ScreenNavigator";
import { amountOf } from "../../../utils/amountOf";
import type { CatalogNavPill, CatalogSearchQuery } from "../../CatalogPageData";
import { CatalogListNavPill } from "../CatalogListNavPill";
import { DeliveryControl, type DeliveryControlProps, deliveryControl } from "./DeliveryControl";
import { styles } from "./styles";

/**
 * Includes what `DeliveryControl` needs, since all props are spread into it.
 */
interface Props extends DeliveryControlProps {
  title?: string;
  nbHits?: number;
  navPills: readonly CatalogNavPill[];
  navigator: ScreenNavigator;
  canonicalUrl?: string;
  selectedFromItem?: boolean;
  /**
   * `done` is optional because the delivery control's type knows only the search, while the pills
   * pass a callback that ends their loading.
   */
  onSearchChange: (search: CatalogSearchQuery, done?: () => void) => void;
}

/** What a listing shows, how much of it there is, and the quickest ways to narrow it down. */
export const CatalogListHeader = memo(function CatalogListHeader(props: Props) {
  const { title, navPills, facets } = props;
  const nbHits = amountOf(props.nbHits);
  // Asks the same function that `DeliveryControl` uses to decide whether it draws anything, so the
  // strip is never opened for nothing.
  const hasButtons = navPills.length > 0 || deliveryControl(facets) !== undefined;
  // Without this an empty bar would still show its border and shadow.
  if (!title && !nbHits && !hasButtons) return null;
  // The title row loses its padding when it has neither title nor count. Pill keys include the
  // index, so two pills with the same code don't clash.
  return (
    <View style={styles.bar}>
      <View style={title || nbHits ? styles.titleRow : undefined}>
        {title ? (
          <Text allowFontScaling accessibilityRole="header" numberOfLines={2} style={styles.title}>
            {title}
          </Text>
        ) : null}
        {nbHits ? (
          <Text allowFontScaling style={styles.count}>
            {I18n.t("item", { count: nbHits })}
          </Text>
        ) : null}
      </View>
      {hasButtons ? (
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          style={styles.strip}
          contentContainerStyle={styles.buttons}
        >
          <DeliveryControl {...props} />
          {navPills.map((pill, index) => (
            <CatalogListNavPill
              key={`${pill.code}-${index}`}
              navPill={pill}
              index={index}
              length={navPills.length}
              search={props.search}
              facets={facets}
              navigator={props.navigator}
              canonicalUrl={props.canonicalUrl}
              selectedFromItem={props.selectedFromItem}
              onSearchChange={props.onSearchChange}
            />
          ))}
        </ScrollView>
      ) : null}
    </View>
  );
});
