/*
 * Lets the customer choose the address for the pickup and files the claim with it. The sending
 * goes through useFiling, which gets two functions: one creates the claim, the other looks for it
 * in the list of claims.
 */
import type { AddressData } from "../../address/AddressData";
import { I18n } from "../../i18n/I18n";
import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import { AddressStep } from "../../returns/AddressStep";
import { useFiling } from "../../returns/useFiling";
import { present } from "../../utils/present";
import type { ClaimEntry } from "../ClaimData";
import { ClaimsService } from "../ClaimsService";

/**
 * The entries are complete when they arrive here; only the address is still to be added.
 */
export interface ClaimsSelectAddressScreenProps extends ScreenProps {
  addresses: readonly AddressData[];
  items: readonly ClaimEntry[];
  onClaimSubmit: () => void;
}

/** A new claim is among the first of the newest year. The customer's words tell it from older ones. */
async function hasClaimFor(items: readonly ClaimEntry[]): Promise<boolean> {
  const { data } = await ClaimsService.getClaimsList();
  const claimed = present(data?.claims).flatMap((claim) => present(claim.items));
  // Every entry has to be found, by its item and its note: with two sent and one found the answer
  // is false. A missing note equals an empty one.
  return items.every(({ itemId, note }) =>
    claimed.some((one) => one.itemId === itemId && (one.note ?? "") === note),
  );
}

/** Where a driver picks the item up; with it the claim is filed. */
export const ClaimsSelectAddressScreen: ScreenComponent<ClaimsSelectAddressScreenProps> = (props) => {
  const { navigator, addresses, items, onClaimSubmit } = props;
  // Both functions give true for a filed claim; the lookup turns false into undefined, so "not
  // found" isn't taken for a result.
  const fileClaim = useFiling<true>();
  return (
    <AddressStep
      navigator={navigator}
      addresses={addresses}
      emptyType="CLAIM_ADDRESSES"
      title={I18n.t("claim_select_address")}
      button={I18n.t("submit_claim_request")}
      send={({ id }) =>
        fileClaim(
          () => ClaimsService.createClaim({ idAddress: id, items }).then(() => true),
          async () => (await hasClaimFor(items)) || undefined,
        )
      }
      onSent={(isStillHere) =>
        isStillHere
          ? navigator.push({ screen: "zarn.ClaimsSuccessScreen", passProps: { onClaimSubmit } })
          : onClaimSubmit()
      }
    />
  );
};

ClaimsSelectAddressScreen.options = () => ({ topBar: { title: { text: I18n.t("file_new_claim") } } });
