/*
 * Draws the top of a seller's profile: the banner, the logo beside the contact and share buttons,
 * then the name and what else is known. A contact button doesn't call or write at once. It opens
 * an overlay that shows the value, and the action passed to that overlay opens the link through
 * openContact. The trade name uses the same overlay with an empty action, as there is nothing to
 * open.
 */
import { View } from "react-native";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import config from "../../api/altConfig";
import { shareAddress } from "../../device/shareAddress";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import type { SellerProfileData } from "../../reviews/SellerProfileData";
import { ThemeManager } from "../../theme/ThemeManager";
import type { ContactInfo } from "../ContactInfoScreen";
import { openContact } from "./contactLinks";
import { styles } from "./styles";
import { TradeName } from "./TradeName";

interface Props {
  profile: SellerProfileData;
  partnerCode: string;
  navigator: ScreenNavigator;
  onPressName: () => void;
}

/** The seller's face: pictures, name, and the ways to get in touch. */
export function ProfileHead({ profile, partnerCode, navigator, onPressName }: Props) {
  const { sellerName, location, contact, email, legalName, joiningDate, assets } = profile;
  // These hold functions that give a picture when called. The theme's banner and logo stand in
  // where the seller's own are missing or empty.
  const { icons, images } = ThemeManager;

  // The one way to the overlay for the contacts and the trade name, so each such press is tracked
  // first. The tracked wn is the label as the customer sees it, already translated.
  const showContactInfo = (info: ContactInfo) => {
    AnalyticsZAT.track("touch_seller_infos_button", { pac: partnerCode, wn: info.label });
    void navigator.showOverlay({ screen: "zarn.ContactInfoScreen", passProps: info });
  };
  // The real shop's address in every environment: it leaves this phone.
  const share = () =>
    shareAddress(
      `${config.productionBaseUrl}/${I18n.selectedLocale()}/seller/${partnerCode}?link_source=share_btn`,
      sellerName,
    );
  // The buttons follow this order, and an entry without a value gets none: a seller with only an
  // email has the email button and then share, which is there for all. The const assertion keeps
  // each kind and label as its exact text in the types instead of a plain string, so openContact
  // and I18n.t can be given narrow types.
  const contacts = [
    { kind: "map", value: location, icon: icons.sellerLocation, label: "address", action: "open_in_maps" },
    { kind: "phone", value: contact, icon: icons.sellerPhone, label: "telephone", action: "call_now" },
    { kind: "email", value: email, icon: icons.sellerEmail, label: "email", action: "open_email" },
  ] as const;

  return (
    <View>
      <Image source={assets?.banner || images.sellerBanner()} resizeMode="cover" style={styles.banner} />
      <View style={styles.head}>
        <View style={styles.logoRow}>
          <Image source={assets?.logo || icons.sellerLogo()} resizeMode="contain" style={styles.logo} />
          <View style={styles.contacts}>
            {contacts.map(({ kind, value, icon, label, action }) =>
              value ? (
                <ContactButton
                  key={kind}
                  icon={icon}
                  label={I18n.t(label)}
                  onPress={() =>
                    showContactInfo({
                      icon: icon(),
                      label: I18n.t(label),
                      value,
                      action: { name: I18n.t(action), onPress: () => openContact(kind, value) },
                    })
                  }
                />
              ) : null,
            )}
            <ContactButton icon={icons.sharePLP} label={I18n.t("share")} onPress={share} />
          </View>
        </View>
        <Button title={sellerName} onPress={onPressName} style={styles.plainButton} textStyle={styles.name} />
        {legalName ? (
          <TradeName
            name={legalName}
            onShowMore={() =>
              showContactInfo({
                icon: icons.seller(),
                label: I18n.t("trade_license_name"),
                value: legalName,
                action: {},
              })
            }
          />
        ) : null}
        {joiningDate ? (
          <Text allowFontScaling style={styles.small}>
            {I18n.t("store_has_been_open_since")} <Text style={styles.date}>{joiningDate}</Text>
          </Text>
        ) : null}
      </View>
    </View>
  );
}

interface ContactButtonProps {
  /**
   * The function itself and not its picture; ContactButton calls it while rendering.
   */
  icon: typeof ThemeManager.icons.seller;
  label: string;
  onPress: () => void;
}

/**
 * The button shows only an icon, so the label is its one name for screen readers. The tests find
 * the buttons by it too.
 */
const ContactButton = ({ icon, label, onPress }: ContactButtonProps) => (
  <Touchable accessibilityLabel={label} onPress={onPress} style={styles.contact}>
    <Image source={icon()} style={styles.contactIcon} />
  </Touchable>
);
