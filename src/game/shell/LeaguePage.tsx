import type { ReactNode, Ref } from "react";
import { View } from "react-native";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import {
  CompoundFlatList,
  type CompoundFlatListHandle,
  type CompoundSection,
} from "../../kit/CompoundFlatList";
import { RefreshControl } from "../../kit/RefreshControl";
import type { ViewableItemsHandler } from "../../kit/ViewableItemsHandler";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { ScreenState } from "../../store/states";
import { ZURScreenView } from "./ZURScreenView";

interface Props {
  ref?: Ref<CompoundFlatListHandle>;
  navigator: ScreenNavigator;
  /** For events. */
  pageName: string;
  /** What the page reads, as `useGameData` gives it. */
  page: { status: ScreenState; error?: string; load: (status?: ScreenState) => Promise<void> };
  sections: readonly CompoundSection[];
  /** Tells the rows when they are seen. */
  viewable: ViewableItemsHandler;
  /** Names the page where it is pulled to load again. */
  refreshName?: string;
  canGoBack?: boolean;
  isHomeScreen?: boolean;
  /** Stays above the rows. */
  children?: ReactNode;
}

/** A page of the league: rows below each other, which can be pulled to load again. */
export function LeaguePage(props: Props) {
  const { ref, navigator, pageName, page, sections, viewable, refreshName = "homepage", children } = props;
  const { status, error, load } = page;
  const refresh = () => {
    AnalyticsZAT.track("rsl_refresh", { pn: refreshName });
    void load(ScreenState.REFRESHING);
  };
  return (
    <ZURScreenView
      navigator={navigator}
      pageName={pageName}
      status={status}
      error={error}
      canGoBack={props.canGoBack}
      isHomeScreen={props.isHomeScreen}
      onRetry={() => void load()}
    >
      {children}
      <CompoundFlatList
        ref={ref}
        offsetHeader="none"
        compoundData={sections}
        viewabilityConfigCallbackPairs={viewable.viewabilityConfigCallbackPairs}
        ListFooterComponent={<View style={{ height: 24 }} />}
        refreshControl={
          <RefreshControl
            refreshing={status === ScreenState.REFRESHING}
            onRefresh={refresh}
            tintColor="white"
          />
        }
      />
    </ZURScreenView>
  );
}
