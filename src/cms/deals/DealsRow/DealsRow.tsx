import { type ComponentType, useEffect } from "react";
import { View } from "react-native";
import { Analytics } from "../../../analytics/Analytics";
import { Loader } from "../../../kit/Loader";
import { StyleSheet } from "../../../theme/StyleSheet";
import { ModuleWrapper } from "../../ModuleWrapper";
import { isFirstTime } from "../../rowMemory";
import type { DealCardProps, DealsProps } from "../deals";
import type { Deals } from "../useDeals";
import { DealsList } from "./DealsList";

interface DealsRowProps<Deal> extends DealsProps {
  deals: Deals<Deal>;
  Card: ComponentType<DealCardProps<Deal>>;
  cardWidth: number;
  /** Of the row as it usually is, under its header: what stands below must not jump when the deals come. */
  height: number;
  onExpire?: (deal: Deal) => void;
}

/** One impression for all deals of a row, the first time that they are seen. */
function useDealsImpression<Deal>(props: DealsRowProps<Deal>): void {
  const { data, deals, isTrackable, canonicalUrl, analytics } = props;
  const { columns } = deals;
  useEffect(() => {
    if (!isTrackable || columns.length === 0 || !isFirstTime(data, "dealsImpression")) return;
    Analytics.trackGapt({ type: "impression", data: [data, columns], fromUrl: canonicalUrl, analytics });
  }, [data, columns, isTrackable, canonicalUrl, analytics]);
}

/** Deals under the header of their row. Without deals there is no row. */
export function DealsRow<Deal>(props: DealsRowProps<Deal>) {
  const { data, deals, isTrackable, isHomeScreen, height, ...list } = props;
  useDealsImpression(props);
  if (deals.columns.length === 0 && !deals.isLoading) return null;
  return (
    <ModuleWrapper
      item={data}
      navigator={list.navigator}
      canonicalUrl={list.canonicalUrl}
      isHomeScreen={isHomeScreen}
      parentContext={list.parentContext}
    >
      {deals.isLoading ? (
        <View style={[styles.loader, { height }]}>
          <Loader />
        </View>
      ) : (
        <DealsList {...list} data={data} columns={deals.columns} />
      )}
    </ModuleWrapper>
  );
}

const styles = StyleSheet.create({
  loader: { width: "$screenWidth", alignItems: "center", justifyContent: "center" },
});
