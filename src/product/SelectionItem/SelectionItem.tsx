/*
 * Draws one radio chip for a product choice, and on a sold-out chip a marker for news of its
 * return. SelectionItem first settles from its props whether the chip is grey, what a screen
 * reader adds to its name and whether Marker is drawn, then lays these out. It keeps no state: the
 * parent passes isSelected and hears of a press through onSelectItem.
 */
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { joinWords } from "../../i18n/joinWords";
import { Image } from "../../kit/Image";
import { ImageCDN } from "../../kit/ImageCDN";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import { Marketplace } from "../../marketplace/Marketplace";
import { ThemeManager } from "../../theme/ThemeManager";
import { styles } from "./styles";

interface Props {
  name?: string;
  imageKey?: string;
  /** It can't be bought. */
  isDisabled?: boolean;
  isSelected?: boolean;
  isFirstItem?: boolean;
  isLastItem?: boolean;
  onSelectItem?: () => void;
  /** The customer will be told when it is back. */
  isSubscribed?: boolean;
  isBackInStockEnabled?: boolean;
}

/** One choice: a picture, or else its name. */
export function SelectionItem(props: Props) {
  const { name, imageKey, isDisabled = false, isSelected = false, isFirstItem, isLastItem } = props;
  const { onSelectItem, isSubscribed, isBackInStockEnabled = false } = props;
  // What is sold out can still be chosen where the shop can say when it is back.
  const isOpen = Marketplace.has("backInStock") && isBackInStockEnabled;
  // Grey also means that it can't be pressed. With isDisabled alone the chip is grey; with
  // isBackInStockEnabled too, in a marketplace that has "backInStock", it keeps its normal look
  // and takes presses.
  const isGrey = isDisabled && !isOpen;
  // A subscription is told before sold out, so a chip with both reads as subscribed. One with
  // neither has only its name read.
  const state = isSubscribed ? "back_in_stock_subscribed" : isDisabled ? "product_sold_out" : undefined;
  const marker = isDisabled && isBackInStockEnabled && (
    <Marker hasImage={Boolean(imageKey)} isSelected={isSelected} isSubscribed={Boolean(isSubscribed)} />
  );
  return (
    <Touchable
      accessibilityLabel={joinWords([name, state && I18n.t(state)])}
      accessibilityRole="radio"
      aria-checked={isSelected}
      disabled={isGrey}
      onPress={isSelected ? undefined : onSelectItem}
      style={[
        styles.chip,
        imageKey ? styles.pictureChip : null,
        isFirstItem && styles.first,
        isLastItem && styles.last,
        isSelected && styles.selected,
        isGrey && styles.disabled,
      ]}
    >
      {imageKey ? (
        <ImageCDN
          imageKey={imageKey}
          resizeMode="contain"
          style={[styles.picture, isGrey && styles.disabledPicture]}
        />
      ) : null}
      {marker}
      {imageKey ? null : (
        <Text style={[styles.name, isSelected && styles.selectedName, isGrey && styles.disabledName]}>
          {name}
        </Text>
      )}
    </Touchable>
  );
}

interface MarkerProps {
  hasImage: boolean;
  isSelected: boolean;
  isSubscribed: boolean;
}

/** That the shop can tell when it is back, or will. */
function Marker({ hasImage, isSelected, isSubscribed }: MarkerProps) {
  const { icons } = ThemeManager;
  // These hold the icon functions themselves; the one that fits is called below. Over a picture, a
  // selected icon lies on the coloured badge, while beside a name it lies on the chip's own
  // ground, hence the two variants.
  const selected = isSubscribed
    ? hasImage
      ? icons.emailNotifiedSelected
      : icons.emailNotifiedSelectedOnVariant
    : hasImage
      ? icons.notifyMeWhite
      : icons.notifyMeBlue;
  const unselected = isSubscribed ? icons.emailNotifiedUnSelected : icons.notifyMeGray;
  const icon = <Image source={(isSelected ? selected : unselected)()} style={styles.marker} />;
  // Beside a name the icon is an ordinary child in the chip's row. Over a picture it needs the
  // badge, which is placed in the corner.
  if (!hasImage) return icon;
  return (
    <View style={[styles.badge, isSelected && styles.selectedBadge, isSubscribed && styles.subscribedBadge]}>
      {icon}
    </View>
  );
}
