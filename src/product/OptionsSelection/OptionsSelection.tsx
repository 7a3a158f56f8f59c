/*
 * Shows a product's groups of options, each as a titled row of radio items that scrolls sideways.
 * A press passes the option's sku and offer code to the parent and is then reported. The choice
 * isn't kept here but read from product.sku, so the mark moves once the parent passes the new
 * product. Whether a sold-out item reacts to a press is left to SelectionItem, which is told about
 * stock, notices and subscriptions.
 */
import { memo } from "react";
import { View } from "react-native";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { I18n } from "../../i18n/I18n";
import { HorizontalScrollView } from "../../kit/HorizontalScrollView";
import { Image } from "../../kit/Image";
import { Loader } from "../../kit/Loader";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { ThemeManager } from "../../theme/ThemeManager";
import type { BackInStockSubscriptionState } from "../backInStockSubscription";
import type { OptionGroup, ProductData, ProductOption, VersionGuide } from "../ProductDetailData";
import { SelectionItem } from "../SelectionItem";
import { styles } from "./styles";

interface Props {
  product: ProductData;
  /** The chosen product is on its way. */
  isLoading: boolean;
  onSelectOption: (skuConfig: string, offerCode?: string) => void;
  isBackInStockEnabled: boolean;
  navigator?: ScreenNavigator;
  /** Called when the guide to a group's versions opens. */
  trackingCb: () => void;
  /**
   * Looked up by the sku of each option, to mark those the customer already waits for.
   */
  backInStockSubscriptionSkuMap: BackInStockSubscriptionState["skuListMap"];
}

/**
 * Only an explicit false means sold out; an option without the field counts as available.
 */
const isAvailable = ({ is_available }: ProductOption) => is_available !== false;

/** The product's other colours, capacities and so on. Each is a product of its own, which takes this one's place. */
export const OptionsSelection = memo(function OptionsSelection(props: Props) {
  const { product, isLoading } = props;
  // One available option is enough to show a group with all its items, the sold-out ones too. The
  // key joins name and index, as groups may share a name or have none. While loading, the groups
  // stay mounted and the veil is added after them.
  return (
    <View>
      {product.groups.map((group, index) =>
        group.options.some(isAvailable) ? (
          <Group key={`${group.name}-${index}`} {...props} group={group} />
        ) : null,
      )}
      {isLoading ? <Loader style={styles.veil} /> : null}
    </View>
  );
});

function Group({ group, ...props }: Props & { group: OptionGroup }) {
  const { product, navigator, trackingCb, onSelectOption, isBackInStockEnabled } = props;
  const { name = "", options, version_guide: versionGuide } = group;
  const skuMap = props.backInStockSubscriptionSkuMap;
  // This is -1 when the product isn't among the group's options; no index equals that, so no item
  // is marked.
  const selectedIndex = options.findIndex(({ sku }) => sku === product.sku);

  // The parent hears of the choice first, but product is still the one of this render, so the
  // report names the product being left: from red to blue, parent_sku_config is "red" and
  // sku_config is "blue".
  const select = (option: ProductOption) => {
    onSelectOption(option.sku, option.offer_code);
    AnalyticsZAT.track("sku_variant_click", {
      parent_sku_config: product.sku,
      sku_config: option.sku,
      variant_type: option.name ?? "",
      ofc: option.offer_code ?? "",
      variant_group: name,
      is_out_of_stock: !isAvailable(option),
      has_subscribed: skuMap[option.sku],
    });
  };

  // The list's key is made of its skus, so other options mount a fresh list, while a new choice
  // among the same ones, "red,blue" before and after, keeps the list and its position. The
  // extraData names what the items depend on besides data; without it a list may keep showing
  // items with an old mark or subscription.
  return (
    <View accessibilityRole="radiogroup" accessibilityLabel={name} style={styles.group}>
      <View style={styles.header}>
        <Text allowFontScaling accessibilityRole="header" style={styles.title}>
          {name}
        </Text>
        <GuideLink versionGuide={versionGuide} navigator={navigator} trackingCb={trackingCb} />
      </View>
      <HorizontalScrollView
        key={options.map(({ sku }) => sku).join(",")}
        data={options}
        selectedIndex={selectedIndex}
        keyExtractor={({ sku }) => sku}
        estimatedItemSize={76}
        extraData={[skuMap, isBackInStockEnabled, selectedIndex]}
        renderItem={({ item, index }) => (
          <SelectionItem
            name={item.name}
            imageKey={item.image_key}
            isDisabled={!isAvailable(item)}
            isSelected={index === selectedIndex}
            isFirstItem={index === 0}
            isLastItem={index === options.length - 1}
            isSubscribed={skuMap[item.sku]}
            isBackInStockEnabled={isBackInStockEnabled}
            onSelectItem={() => select(item)}
          />
        )}
      />
    </View>
  );
}

type GuideLinkProps = Pick<Props, "navigator" | "trackingCb"> & { versionGuide?: VersionGuide };

/** For goods whose versions differ in more than a name. */
function GuideLink({ versionGuide, navigator, trackingCb }: GuideLinkProps) {
  // A missing guide, missing types and an empty list of types all end here, so the link never
  // opens an empty guide.
  if (!versionGuide?.types?.length) return null;
  // The navigator is optional, and without one a press does nothing. The trackingCb isn't called
  // here but travels with the guide to the overlay.
  const show = () =>
    void navigator?.showOverlay({
      screen: "zarn.VersionGuideScreen",
      passProps: { versionGuide, trackingCb },
    });
  return (
    <Touchable accessibilityLabel={undefined} onPress={show} style={styles.guide}>
      <Image source={ThemeManager.icons.infoBlue()} style={styles.guideIcon} />
      <Text allowFontScaling style={styles.guideText}>
        {I18n.t("learn_more")}
      </Text>
    </Touchable>
  );
}
