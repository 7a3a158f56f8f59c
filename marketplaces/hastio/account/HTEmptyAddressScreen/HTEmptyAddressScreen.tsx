/*
 * Tells the customer that there are no addresses yet and offers a button at the foot to add one.
 * The button pushes the map screen, while the frame and the title come from AccountSubpage.
 */
import { I18n } from "../../../../src/i18n/I18n";
import { oneAtATime } from "../../../../src/navigation/oneAtATime";
import type { ScreenProps } from "../../../../src/navigation/screens";
import { htstickyFooterHOC } from "../../basket/HTViewCartFooter";
import { HTEmptyList } from "../../kit/HTEmptyList";
import { HTScreenActionBtn } from "../../kit/HTScreenActionBtn";
import { AccountSubpage } from "../AccountSubpage";

/**
 * Wrapped once, outside the component. Wrapping it during a render would make a new component type
 * each time, and React would mount the footer afresh.
 */
const AddAddress = htstickyFooterHOC(HTScreenActionBtn);

/** In place of the address book, where it is empty. */
export const HTEmptyAddressScreen = ({ navigator }: ScreenProps) => (
  <AccountSubpage
    navigator={navigator}
    title={I18n.t("ht_account_manage_addresses")}
    footer={
      <AddAddress
        title={I18n.t("ht_address_add_new_address")}
        action={() => void oneAtATime(navigator).push({ screen: "zarn.AddressMapScreenWithouCancel" })}
      />
    }
  >
    <HTEmptyList
      msg={I18n.t("ht_address_no_address")}
      subMsg={I18n.t("ht_address_add_address")}
      imageSources="emptyAddress"
    />
  </AccountSubpage>
);
