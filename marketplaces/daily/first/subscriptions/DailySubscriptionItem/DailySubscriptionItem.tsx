/*
 * Shows one subscribed product with its rhythm, its days and the ways to edit or end it. What is
 * subscribed comes from subProduct, while picture and title are looked up by sku in skuEnricher.
 * Editing happens in an overlay and removal right here, but both report through onUpdate and leave
 * the list itself to the parent. The row therefore disappears only when the parent passes new
 * data.
 */
import { type StyleProp, View, type ViewStyle } from "react-native";
import { I18n } from "../../../../../src/i18n/I18n";
import { HtmlView } from "../../../../../src/kit/HtmlView";
import { Image } from "../../../../../src/kit/Image";
import { ImageCDN } from "../../../../../src/kit/ImageCDN";
import { Loader } from "../../../../../src/kit/Loader";
import { Text } from "../../../../../src/kit/Text";
import { Touchable } from "../../../../../src/kit/Touchable";
import { oneAtATime } from "../../../../../src/navigation/oneAtATime";
import type { ScreenNavigator } from "../../../../../src/navigation/ScreenNavigator";
import { ThemeManager } from "../../../../../src/theme/ThemeManager";
import { useChange } from "../../../useChange";
import { openProduct } from "../../openProduct";
import type { DailySubscriptionSkuData, DailySubscriptionsData } from "../DailySubscriptionData";
import { DailySubscriptionDiscount } from "../DailySubscriptionDiscount";
import { DailySubscriptionService } from "../DailySubscriptionService";
import { DailySubscriptionUtil } from "../DailySubscriptionUtil";
import { DeliveryDays } from "./DeliveryDays";
import { styles } from "./styles";

export interface DailySubscriptionItemProps {
  data: Pick<DailySubscriptionSkuData, "subProduct" | "skuEnricher">;
  navigator: ScreenNavigator;
  /**
   * Hides both the edit and the remove button; the links and the discount still work.
   */
  isEditDisabled?: boolean;
  /** The picture and the title then open the product. */
  enableItemLink?: boolean;
  /** Gets the new list, or nothing where it has to be read again. */
  onUpdate?: (info?: DailySubscriptionsData) => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * A missing record counts as empty, just like one without keys.
 */
const isEmpty = (record?: object) => Object.keys(record ?? {}).length === 0;

/** A subscribed product, how often it comes and on which days. */
export function DailySubscriptionItem(props: DailySubscriptionItemProps) {
  const { data, navigator, isEditDisabled = false, enableItemLink = false, onUpdate, style } = props;
  const { subProduct, skuEnricher } = data;
  // Has to stand above the early return, since React needs the same hooks in the same order on
  // each render.
  const { isChanging: isRemoving, change } = useChange();
  // Without any product looks the row is left out, even if the subscription itself is there.
  if (!subProduct || isEmpty(subProduct) || isEmpty(skuEnricher)) return null;

  const { sku = "", quantity, subType, subDiscount, deliveryMessage } = subProduct;
  // A sku that the record lacks still gets its row, only without picture and title.
  const { imageKey, title } = skuEnricher?.[sku] ?? {};
  const { days, interval } = DailySubscriptionUtil.getRhythm(subProduct);
  // Any other type, also a missing one, is shown as weekly.
  const isMonthly = subType === DailySubscriptionUtil.subType.MONTHLY;
  // Shared by the picture and the title, so both open the same product. When links are off the
  // role is "none", so that no button is announced that does nothing.
  const link = {
    disabled: !enableItemLink,
    accessibilityRole: enableItemLink ? ("button" as const) : ("none" as const),
    onPress: () => openProduct(navigator, sku),
  };
  // Whatever the overlay passes to onSuccess is dropped on purpose of the contract above: calling
  // onUpdate with nothing asks the parent to read the list again.
  const edit = () =>
    void oneAtATime(navigator).showOverlay({
      screen: "zarn.DailySubscriptionScreen",
      passProps: { sku, isSubProductView: true, onSuccess: () => onUpdate?.() },
    });
  // The answer to the deletion is handed on as the new list, so no second read is asked for here.
  // Meanwhile isRemoving marks the button as busy and puts a loader in place of its icon.
  const remove = () =>
    change(
      () => DailySubscriptionService.deleteSubscriptionItem(sku),
      (info) => onUpdate?.(info),
    );
  const { dailySubscriptionItemEdit, dailySubscriptionFrequency, dailyDeleteRed } = ThemeManager.icons;

  return (
    <View style={[styles.row, style]}>
      <View style={styles.start}>
        {/* The title beside it opens the same. */}
        <Touchable {...link} accessibilityLabel={undefined} aria-hidden focusable={false}>
          <ImageCDN imageKey={imageKey} style={styles.picture} resizeMode="contain" />
        </Touchable>
        <DailySubscriptionDiscount
          subDiscount={subDiscount}
          size={40}
          arrowSize={8}
          fontSize={10}
          navigator={navigator}
        />
      </View>
      <View style={styles.facts}>
        <View style={styles.line}>
          <Touchable {...link} accessibilityLabel={undefined} style={styles.name}>
            <Text allowFontScaling numberOfLines={2} style={styles.title}>
              {title}
            </Text>
          </Touchable>
          {isEditDisabled ? null : (
            <Touchable
              accessibilityLabel={`${I18n.t("edit")}: ${title ?? ""}`}
              onPress={edit}
              style={styles.action}
            >
              <Image source={dailySubscriptionItemEdit()} style={styles.icon} />
            </Touchable>
          )}
        </View>
        <Text style={styles.quantity}>
          {I18n.t("QTY")} {quantity}
        </Text>
        <View style={styles.frequency}>
          <Image source={dailySubscriptionFrequency()} style={styles.smallIcon} />
          <Text style={styles.frequencyText}>
            {I18n.t(isMonthly ? "daily_every_month" : "daily_every_week", { count: interval })}
          </Text>
        </View>
        <DeliveryDays isMonthly={isMonthly} own={days} />
        <View style={styles.line}>
          <HtmlView value={deliveryMessage} style={styles.name} stylesheet={{ p: styles.message }} />
          {isEditDisabled ? null : (
            <Touchable
              accessibilityLabel={`${I18n.t("daily_end_subscription")}: ${title ?? ""}`}
              isBusy={isRemoving}
              onPress={remove}
              style={styles.action}
            >
              {isRemoving ? <Loader size={20} /> : <Image source={dailyDeleteRed()} style={styles.icon} />}
            </Touchable>
          )}
        </View>
      </View>
    </View>
  );
}
