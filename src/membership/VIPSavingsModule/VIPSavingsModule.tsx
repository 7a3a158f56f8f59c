/*
 * Loads the landing page's savings for a CMS row and shows them as a card that leads to the
 * savings overview. The request and its result are remembered for the row item rather than for the
 * mounted component, so a row that is unmounted and comes back neither asks again nor repeats an
 * error. The state runs from undefined (loader) to either a page (card) or null (empty row).
 */
import { useEffect } from "react";
import { View } from "react-native";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { getDefaultApiError } from "../../api/getDefaultApiError";
import { showGenericError } from "../../api/showGenericError";
import { EmptyRow } from "../../cms/ModuleWrapper";
import type { ModuleInputs } from "../../cms/moduleTable";
import { isFirstTime } from "../../cms/rowMemory";
import { useRowState } from "../../cms/useRowState";
import { Image } from "../../kit/Image";
import { Loader } from "../../kit/Loader";
import { Price } from "../../kit/Price";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import { fill } from "../../theme/fill";
import { StyleSheet } from "../../theme/StyleSheet";
import type { VIPLandingPage } from "../TouchpointPages";
import { VIPService } from "../VIPService";
import { VIPUtil } from "../VIPUtil";

/** What the membership has saved the customer so far. */
export function VIPSavingsModule({ item, navigator }: Pick<ModuleInputs, "item" | "navigator">) {
  /** Null once it could not be loaded. */
  const [page, setPage] = useRowState<VIPLandingPage | null | undefined>(item, "page", undefined);
  // biome-ignore lint/correctness/useExhaustiveDependencies: one request for each row
  useEffect(() => {
    // The effect runs on each mount, also when the row comes back. The check must come before the
    // request, since it is what limits an item to one request and one alert.
    if (!isFirstTime(item, "request")) return;
    // An answer without a landing page becomes an empty object. That is truthy, so the card is
    // drawn with an amount of 0 instead of the loader staying for good.
    VIPService.getVIPTouchpoints("landing").then(
      ({ data }) => setPage(data?.landing ?? {}),
      (failure) => {
        showGenericError(getDefaultApiError(failure));
        // Null, unlike undefined, means that the wait is over; without it the loader would stay
        // after a failure.
        setPage(null);
      },
    );
  }, [item]);

  // This must precede the loader check, because null is falsy too and a failed row would otherwise
  // look as if it were still loading.
  if (page === null) return <EmptyRow />;
  if (!page) return <Loader style={styles.loader} />;
  const open = () => {
    AnalyticsZAT.track("zarnone_savings_details_click", { curl: "/zarnone", toUrl: "/zarn-one-savings" });
    VIPUtil.showSavings(navigator, "/zarnone");
  };
  return (
    <View style={styles.card}>
      <Image source={page.savingsBgImageUrl} resizeMode="cover" style={fill} />
      {page.title ? <Text style={styles.title}>{page.title}</Text> : null}
      <Text style={styles.caption}>{page.savingsTitle}</Text>
      <Price price={page.savings ?? 0} precision={0} style={styles.amount} currencyStyle={styles.currency} />
      <Touchable accessibilityLabel={page.savingsButtonText} onPress={open}>
        <Text style={styles.link}>{page.savingsButtonText}</Text>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  loader: { height: 250 },
  card: {
    minHeight: 180,
    alignItems: "flex-start",
    justifyContent: "center",
    gap: 4,
    marginHorizontal: 16,
    padding: 20,
    overflow: "hidden",
    borderRadius: 12,
    backgroundColor: "$softBrandColor",
  },
  title: { marginBottom: 8, fontSize: 18, fontWeight: "bold" },
  caption: { fontSize: 14 },
  amount: { fontSize: 32, lineHeight: 40, fontWeight: "bold" },
  currency: { fontSize: 18 },
  link: { marginTop: 8, fontWeight: "bold", textDecorationLine: "underline" },
});
