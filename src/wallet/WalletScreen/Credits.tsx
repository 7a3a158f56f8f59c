/*
 * Shows either the credit history or the pending and expiring credits, with two chips to switch
 * between them and a filter button for the second list. Data, filter and loading calls come from
 * the wallet object, and the selected chip belongs to the parent, so nothing is kept in state
 * here. A choice made in the filter overlay comes back through a callback, which requests the
 * expiring credits anew.
 */
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { EmptyView } from "../../kit/EmptyView";
import { Image } from "../../kit/Image";
import { SelectButton } from "../../kit/SelectButton";
import { Touchable } from "../../kit/Touchable";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { ThemeManager } from "../../theme/ThemeManager";
import { present } from "../../utils/present";
import { AllCredits } from "../AllCredits";
import { ExpiringCredits } from "../ExpiringCredits";
import { isSet, type useWallet } from "../useWallet";
import { styles } from "./styles";

export type CreditType = "all" | "expiring";

interface Props {
  navigator: ScreenNavigator;
  wallet: ReturnType<typeof useWallet>;
  /**
   * Held by the parent, so the selection survives when this component is unmounted.
   */
  creditType: CreditType;
  setCreditType: (type: CreditType) => void;
}

/** The history, or what is still to come and has to be spent in time. */
export function Credits({ navigator, wallet, creditType, setCreditType }: Props) {
  const { data, expiringData, filter, isLoadingWalletPage, getWalletData, getExpiringData } = wallet;
  const isExpiring = creditType === "expiring";
  // Looks at the selected list only; the other one may well be empty while this is false.
  const isEmpty = present((isExpiring ? expiringData : data)?.transactions).length === 0;

  const openFilter = () =>
    void navigator.showOverlay({
      screen: "zarn.TransactionFilterScreen",
      passProps: {
        statusItems: present(expiringData?.filters?.status),
        sortItems: present(expiringData?.sortBy),
        filter,
        // The filter is the one from when the overlay was opened, so `perPage` is kept. The page
        // goes back to 1: someone on page 3 of the old list would otherwise start in the middle of
        // the new one, or past its end.
        onSubmit: ({ sortBy, statusList }) =>
          void getExpiringData({ ...filter, filters: { statusList }, sortBy, pageNo: 1 }),
      },
    });
  const chip = (type: CreditType, title: string) => (
    <SelectButton
      isSelected={creditType === type}
      selectedText={title}
      pressHandler={() => setCreditType(type)}
      selectedViewStyle={styles.activeChip}
      selectedTextStyle={styles.activeChipText}
      unSelectedViewStyle={styles.chip}
      unSelectedTextStyle={styles.chipText}
    />
  );
  // The filter button stays on an empty list as long as a filter is set. Otherwise a filter that
  // matches nothing would take away the means to change it.
  return (
    <View style={styles.credits}>
      <View style={styles.chips}>
        {chip("all", I18n.t("all"))}
        {chip("expiring", I18n.t("pending_and_expiring"))}
        {isExpiring && (!isEmpty || isSet(filter)) ? (
          <Touchable accessibilityLabel={I18n.t("filter")} onPress={openFilter} style={styles.filter}>
            <Image source={ThemeManager.icons.filter()} style={styles.filterIcon} />
          </Touchable>
        ) : null}
      </View>
      {isEmpty ? (
        <EmptyView type="ZARN_CREDITS" />
      ) : isExpiring ? (
        <ExpiringCredits
          data={expiringData}
          filter={filter}
          getWalletData={(next) => void getExpiringData(next)}
          isLoading={isLoadingWalletPage}
        />
      ) : (
        <AllCredits
          data={data}
          getWalletData={(query) => void getWalletData(query)}
          isLoading={isLoadingWalletPage}
        />
      )}
    </View>
  );
}
