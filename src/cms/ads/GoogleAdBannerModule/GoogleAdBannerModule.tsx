/*
 * Asks an ad service for several banners and draws them one below the other, with one label
 * beneath. Nothing is drawn until the screen has appeared once. The outcome of each ad is kept in
 * a map in the row's memory; the callbacks of the ad views write to it and force a redraw, and the
 * drawing reads it to drop failed ads, show the label or remove the whole row.
 */
import { useEffect, useReducer, useState } from "react";
import { View } from "react-native";
import { type AdLabel, Sponsored } from "../../../kit/Sponsored";
import type { ScreenNavigator } from "../../../navigation/ScreenNavigator";
import { RequestState } from "../../../store/states";
import { StyleSheet } from "../../../theme/StyleSheet";
import type { Frame, PageAnalytics, TrackingRecord } from "../../CmsPage";
import { ModuleWrapper } from "../../ModuleWrapper";
import { usePromotionImpression } from "../../usePromotionImpression";
import { useRowMemory } from "../../useRowMemory";
import { type AdRequest, GoogleAdView } from "./GoogleAdView";

interface AdManagerSlot {
  accountId?: string;
  adUnitName?: string;
  adSizes?: readonly (readonly [width: number, height: number] | string)[];
  ratio?: number;
  gapt?: TrackingRecord;
}

export interface AdManagerRow extends Frame {
  banners?: readonly AdManagerSlot[];
  innerSpacing?: number;
  label?: AdLabel;
}

interface Props {
  payload: AdManagerRow;
  navigator: ScreenNavigator;
  canonicalUrl?: string;
  isHomeScreen?: boolean;
  isViewable: boolean;
  analytics?: PageAnalytics;
}

/**
 * Turns a slot into a request: account "7" with unit "top" gives "/7/top", and the size [320, 50]
 * becomes "320x50". A slot without account, unit or sizes gives undefined and is not drawn.
 */
function requestOf({ accountId, adUnitName, adSizes, ratio }: AdManagerSlot): AdRequest | undefined {
  if (!accountId || !adUnitName || !adSizes) return undefined;
  return {
    adUnitID: `/${accountId}/${adUnitName}`,
    adSizes: adSizes.map((size) => (typeof size === "string" ? size : size.join("x"))),
    ratio,
  };
}

/** Ads load once the customer has seen the screen, so that no ad is spent on a hidden one. */
function useHasAppeared(navigator: ScreenNavigator): boolean {
  const [hasAppeared, setHasAppeared] = useState(() => navigator.screenIsCurrentlyVisible());
  useEffect(() => {
    // Nothing sets this back to false, so hiding the screen later does not take the ads away.
    const subscription = navigator.onAppear(() => setHasAppeared(true));
    return () => subscription.remove();
  }, [navigator]);
  return hasAppeared;
}

/** Ads of the ad manager, one below the other. The row goes away when none of them came. */
export function GoogleAdBannerModule(props: Props) {
  const { payload, navigator, canonicalUrl, isHomeScreen, isViewable } = props;
  const { banners = [], innerSpacing, label } = payload;
  // The map of outcomes is changed in place, which React does not notice, so settle has to ask for
  // the redraw.
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  const ads = banners.map((banner, index) => {
    const request = requestOf(banner);
    // The index keeps two slots with the same ad unit apart; the unit gives a changed slot a new
    // id and with it a new key.
    return { request, id: `${index} ${request?.adUnitID}` };
  });
  // An ad stays where its row comes again with the same ad unit, and so does what is known of it.
  const states = useRowMemory(payload, "adStates", () => new Map<string, RequestState>());
  const settle = (id: string, state: RequestState) => {
    states.set(id, state);
    redraw();
  };

  usePromotionImpression(payload, isViewable, props, payload.banners);
  const hasAppeared = useHasAppeared(navigator);
  // An empty row leaves here too, as every holds for no ads. A slot without a request never fails,
  // so one such slot keeps the frame even when the other ads have failed. The check stands after
  // the hooks, whose order must not change.
  if (!hasAppeared || ads.every(({ id }) => states.get(id) === RequestState.ERROR)) return null;
  const isAnyLoaded = ads.some(({ id }) => states.get(id) === RequestState.SUCCESS);
  return (
    <ModuleWrapper
      item={payload}
      navigator={navigator}
      canonicalUrl={canonicalUrl}
      isHomeScreen={isHomeScreen}
    >
      <View style={styles.ads}>
        {ads.map(({ request, id }, index) => {
          if (!request || states.get(id) === RequestState.ERROR) return null;
          const isLast = index === ads.length - 1;
          // An innerSpacing of 0 is taken as missing and gives 8; the last slot gets no margin.
          return (
            <View key={id} style={{ marginBottom: isLast ? 0 : innerSpacing || 8 }}>
              <GoogleAdView
                payload={request}
                onDidReceiveAd={() => settle(id, RequestState.SUCCESS)}
                onDidFailToReceiveAd={() => settle(id, RequestState.ERROR)}
              />
            </View>
          );
        })}
      </View>
      {isAnyLoaded && label?.text ? <Sponsored label={label} style={styles.label} /> : null}
    </ModuleWrapper>
  );
}

const styles = StyleSheet.create({
  ads: { alignItems: "center" },
  label: { position: "static", alignSelf: "center" },
});
