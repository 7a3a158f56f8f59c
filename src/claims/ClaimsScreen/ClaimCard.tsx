/*
 * Draws one claim as a card: number and date on top, then the address, then a row for each claimed
 * item. It keeps no state and passes the navigator on to the rows, which open the details of a
 * reason with it.
 */
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Text } from "../../kit/Text";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { GiftMessageRow } from "../../orders/GiftMessageRow";
import { ThemeManager } from "../../theme/ThemeManager";
import { leftToRight } from "../../utils/leftToRight";
import { present } from "../../utils/present";
import type { ClaimData } from "../ClaimData";
import { ClaimedItemRow } from "./ClaimedItemRow";
import { styles } from "./styles";

/**
 * The navigator isn't used by the card itself, only by its rows.
 */
interface Props {
  claim: ClaimData;
  navigator: ScreenNavigator;
}

export function ClaimCard({ claim, navigator }: Props) {
  const { claimNr, createdAt, shippingAddress, giftMessage, items } = claim;
  // A gift message decides which name stands above the address: with one it is the recipientName,
  // without one the name. The rows are keyed by itemId, which therefore has to be unique within a
  // claim.
  return (
    <View style={styles.card}>
      <View style={styles.header}>
        <Text style={styles.number}>
          {I18n.t("claim")} <Text style={styles.bold}>{leftToRight(claimNr)}</Text>
        </Text>
        <Text style={styles.secondary}>
          {I18n.t("claim_requested")} {createdAt}
        </Text>
      </View>
      <View style={styles.address}>
        <Text style={styles.bold}>{I18n.t("claim_address_title")}</Text>
        <Text>{giftMessage ? shippingAddress?.recipientName : shippingAddress?.name}</Text>
        <Text style={styles.secondary}>{shippingAddress?.address}</Text>
        {giftMessage ? <GiftMessageRow message={giftMessage} icon={ThemeManager.icons.giftYellow} /> : null}
      </View>
      {present(items).map((item) => (
        <ClaimedItemRow key={item.itemId} item={item} navigator={navigator} />
      ))}
    </View>
  );
}
