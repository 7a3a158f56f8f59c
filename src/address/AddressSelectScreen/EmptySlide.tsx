/*
 * Fills a tab that has no addresses yet with a title, an explanation and a button to add the first
 * one. For collection points the explanation is a list of advantages, for delivery addresses a
 * picture and a message. The button sits outside the scrolling part, so it stays in view on a
 * small screen.
 */
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { ScrollView } from "../../kit/ScrollView";
import { Text } from "../../kit/Text";
import { ThemeManager } from "../../theme/ThemeManager";
import { SlideButton } from "./SlideButton";
import { styles } from "./styles";

/**
 * Holds functions, not images. They are called while rendering, so the theme is asked for the
 * image then and not when the module loads.
 */
const { icons } = ThemeManager;

/**
 * Pairs an icon function with a text key. The text key also serves as the React key, so it mustn't
 * occur twice.
 */
const features = [
  [icons.collectionNoMinimumOrder, "collection_no_min_order"],
  [icons.collectionPreferredLocation, "collection_preferred_location"],
  [icons.collectionFreeDelivery, "collection_free_delivery"],
] as const;

const CollectionFeatures = () => (
  <View style={styles.features}>
    {features.map(([icon, text]) => (
      <View key={text} style={styles.feature}>
        <View style={styles.featureCircle}>
          <Image source={icon()} style={styles.featureIcon} />
        </View>
        <Text allowFontScaling style={styles.featureText}>
          {I18n.t(text)}
        </Text>
      </View>
    ))}
  </View>
);

const NoAddresses = () => (
  <>
    <Image source={ThemeManager.images.emptyAddresses()} style={styles.emptyImage} />
    <Text allowFontScaling style={styles.emptyMessage}>
      {I18n.t("empty_view_addresses_message")}
    </Text>
  </>
);

/**
 * `isCollection` changes only what is shown; `onAdd` has to be bound to the same kind of address
 * by the caller, as AddressTabs does.
 */
interface Props {
  isCollection: boolean;
  onAdd: () => void;
}

/** What a tab offers as long as nothing is in it. */
export function EmptySlide({ isCollection, onAdd }: Props) {
  return (
    <>
      <ScrollView offsetHeader="none" contentContainerStyle={styles.empty}>
        <Text allowFontScaling accessibilityRole="header" style={styles.emptyTitle}>
          {I18n.t(isCollection ? "empty_collection_slide_title" : "empty_view_addresses_title")}
        </Text>
        {isCollection ? <CollectionFeatures /> : <NoAddresses />}
      </ScrollView>
      <View style={styles.bottom}>
        <SlideButton
          title={I18n.t(isCollection ? "add_new_locker_pickup_point" : "add_new_address")}
          onPress={onAdd}
        />
      </View>
    </>
  );
}
