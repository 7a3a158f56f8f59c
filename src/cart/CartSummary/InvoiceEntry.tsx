/*
 * Draws one row of the summary: the title of a fee, then either the word for free or the price
 * with a button to its explanation. The entry arrives in the shape that getInvoiceEntryInfo
 * builds, while loyalty, banners and A/B tests are read from the store, so the row decides by
 * itself whether to offer membership. The words of the offer and its badge lead to the same
 * showPlans; showing the explanation is left to the parent through onShowDetails.
 */
import { useState } from "react";
import { Platform, View } from "react-native";
import type { CustomerLoyalty } from "../../account/CustomerLoyalty";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { Image } from "../../kit/Image";
import { Price } from "../../kit/Price";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import { membershipParams } from "../../membership/membershipParams";
import { VIPUtil } from "../../membership/VIPUtil";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { useAppSelector } from "../../store/AppHooks";
import { ThemeManager } from "../../theme/ThemeManager";
import { hasDetails, type InvoiceEntryInfo } from "./invoiceEntries";
import { styles } from "./styles";

interface Props {
  entry: InvoiceEntryInfo;
  /** Leads to the membership. */
  navigator?: ScreenNavigator;
  place?: "cart" | "checkout";
  /** Tells members why a fee is none. */
  showsBadge?: boolean;
  onShowDetails: () => void;
}

const badgeHeight = 18;

/** As wide as the picture is. */
function VIPBadge({ uri }: { uri: string }) {
  // Starts as a square, since the proportions of the picture are unknown until it has loaded.
  const [width, setWidth] = useState(badgeHeight);
  const isLow = Platform.OS === "android" && I18n.isRTL();
  return (
    <Image
      source={{ uri }}
      onLoad={({ nativeEvent: { source } }) => {
        // Keeps the height at 18 and scales the width: a picture of 120 by 40 becomes 54 wide. A
        // missing or zero height leaves the square, as dividing by it would give no usable width.
        if (source?.height) setWidth((badgeHeight * source.width) / source.height);
      }}
      style={[{ width, height: badgeHeight }, isLow && styles.lowBadge]}
    />
  );
}

/** A fee, and what the customer would pay as a member. */
export function InvoiceEntry(props: Props) {
  const { entry, navigator, place = "cart", showsBadge = true, onShowDetails } = props;
  // A fee that is missing is drawn as free, so entries without one have to be held back
  // beforehand, as isEntryShown does.
  const { title, fee = 0, vipFee } = entry;
  const loyalty: CustomerLoyalty = useAppSelector(({ customer }) => customer.loyalty) ?? {};
  const isPassEnabled = useAppSelector(({ settings }) => VIPUtil.isPassEnabled(settings.abTests));
  const { cheaperInvoiceMessage, freeInvoiceMessage } = loyalty.banners?.cart ?? {};
  const isMember = Boolean(loyalty.isLoyalCustomer);
  // The free wording needs a member fee of exactly 0; a missing one falls to the other message,
  // but the check for null below then drops the offer.
  const prompt = vipFee === 0 ? freeInvoiceMessage : cheaperInvoiceMessage;
  // With a fee of 20, a vipFee of 10 or 0 brings the offer and a vipFee of 20 does not. The chain
  // ends in the prompt itself, so the result is a string or something falsy, to be used as a
  // condition and not rendered.
  const isCheaperForMembers =
    vipFee != null && vipFee < fee && !isMember && isPassEnabled && navigator && prompt;

  const showPlans = () => {
    if (!navigator) return;
    // The place is part of both the event name and the path below, so a new place also makes a new
    // event, such as cart_summary_zarnone_button.
    AnalyticsZAT.track(`${place}_summary_zarnone_button`, membershipParams(loyalty));
    VIPUtil.showChangePlan(navigator, `/${place}`);
  };
  const { bwIcon } = loyalty.banners?.misc ?? {};
  // One element serves two spots that exclude each other: beside the offer for non-members, and
  // beside the free amount for members.
  const badge = bwIcon ? <VIPBadge uri={bwIcon} /> : null;

  return (
    <View style={styles.row}>
      <View style={styles.label}>
        <Text style={styles.text}>
          {title}
          {isCheaperForMembers ? (
            <Text accessibilityRole="link" onPress={showPlans} style={styles.link}>
              {" "}
              {prompt}
            </Text>
          ) : null}
        </Text>
        {isCheaperForMembers && badge ? (
          // The words before it say the same to who can't see it.
          <Touchable accessibilityLabel={undefined} aria-hidden focusable={false} onPress={showPlans}>
            {badge}
          </Touchable>
        ) : null}
      </View>
      {fee === 0 ? (
        <View style={styles.amount}>
          {isMember && isPassEnabled && showsBadge ? badge : null}
          <Text style={styles.free}>{I18n.t("free")}</Text>
        </View>
      ) : (
        <View style={styles.amount}>
          {hasDetails(entry) ? (
            <Button
              accessibilityLabel={`${title}: ${I18n.t("more_info")}`}
              onPress={onShowDetails}
              style={styles.info}
            >
              <Image source={ThemeManager.icons.importantRedIcon()} style={styles.infoIcon} />
            </Button>
          ) : null}
          <Price price={fee} style={styles.text} />
        </View>
      )}
    </View>
  );
}
