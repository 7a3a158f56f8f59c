import { type ComponentType, memo } from "react";
import { Loader } from "../../../kit/Loader";
import { ModuleWrapper } from "../../ModuleWrapper";
import { usePromotionImpression } from "../../usePromotionImpression";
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

/** Deals under the header of their row. Without deals there is no row. */
function Row<Deal>(props: DealsRowProps<Deal>) {
  const { data, deals, isTrackable, isHomeScreen, height, ...list } = props;
  const { columns, isLoading } = deals;
  usePromotionImpression(data, isTrackable && columns.length > 0, list, [data, columns]);
  if (columns.length === 0 && !isLoading) return null;
  return (
    <ModuleWrapper
      item={data}
      navigator={list.navigator}
      canonicalUrl={list.canonicalUrl}
      isHomeScreen={isHomeScreen}
      parentContext={list.parentContext}
    >
      {isLoading ? <Loader style={{ height }} /> : <DealsList {...list} data={data} columns={columns} />}
    </ModuleWrapper>
  );
}

export const DealsRow = memo(Row) as typeof Row;
