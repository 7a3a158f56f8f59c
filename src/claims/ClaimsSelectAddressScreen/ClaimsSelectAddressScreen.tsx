import type { AddressData } from "../../address/AddressData";
import { I18n } from "../../i18n/I18n";
import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import { AddressStep } from "../../returns/AddressStep";
import type { ClaimEntry } from "../ClaimData";
import { ClaimsService } from "../ClaimsService";

export interface ClaimsSelectAddressScreenProps extends ScreenProps {
  addresses: readonly AddressData[];
  items: readonly ClaimEntry[];
  onClaimSubmit: () => void;
}

/** Where a driver picks the item up; with it the claim is filed. */
export const ClaimsSelectAddressScreen: ScreenComponent<ClaimsSelectAddressScreenProps> = (props) => {
  const { navigator, addresses, items, onClaimSubmit } = props;
  return (
    <AddressStep
      addresses={addresses}
      emptyType="CLAIM_ADDRESSES"
      title={I18n.t("claim_select_address")}
      button={I18n.t("submit_claim_request")}
      send={({ id }) => ClaimsService.createClaim({ idAddress: id, items })}
      onSent={() => void navigator.push({ screen: "zarn.ClaimsSuccessScreen", passProps: { onClaimSubmit } })}
    />
  );
};

ClaimsSelectAddressScreen.options = () => ({ topBar: { title: { text: I18n.t("file_new_claim") } } });
