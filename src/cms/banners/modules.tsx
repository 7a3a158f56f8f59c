/*
 * Maps the type names of banner rows to functions that draw them. Each function takes the common
 * inputs, picks the props its component needs and passes the row's item on as data. Rows whose
 * component needs something that may be missing, such as sections or a video address, are checked
 * here and become an EmptyRow.
 */
import { ThemeManager } from "../../theme/ThemeManager";
import { EmptyRow } from "../ModuleWrapper";
import { linkContextOf, type ModuleInputs, type Modules } from "../moduleTable";
import { BannerModule, type BannerModuleProps } from "./BannerModule";
import { CollapsibleSection, type StaticNavigation } from "./CollapsibleSection";
import { SwitchTimerBannerModule, type SwitchTimerRow } from "./SwitchTimerBannerModule";
import { TextLinkModule } from "./TextLinkModule";
import { TimerBannerModule } from "./TimerBannerModule";
import { VideoBannerModule, type VideoRow } from "./VideoBannerModule";

/** What every row of banners is drawn from, those with advertisements too. */
export const bannerInputs = (inputs: ModuleInputs): BannerModuleProps => ({
  ...linkContextOf(inputs),
  data: inputs.item,
  isHomeScreen: inputs.isHomeScreen,
  isViewable: inputs.isViewable,
  isTrackable: inputs.isTrackable,
  effectiveScreenWidth: inputs.screenWidth,
});

/**
 * Several types share this one, since BannerModule gets the whole item and with it the type.
 */
const banners = (inputs: ModuleInputs) => <BannerModule {...bannerInputs(inputs)} />;

/** A row that comes again with another end counts again. */
function switchTimer(inputs: ModuleInputs) {
  const row: SwitchTimerRow = inputs.item;
  // When the end changes from 21:30 to 22:30 the key changes too, so React mounts a new component
  // and its expired flag is worked out afresh. With the same end the state is kept.
  return <SwitchTimerBannerModule key={row.timer?.expiry} {...linkContextOf(inputs)} data={row} />;
}

function staticNavigation(inputs: ModuleInputs) {
  const { sections }: StaticNavigation = inputs.item;
  if (!sections?.length) return <EmptyRow />;
  // Gives a list of components, one for each section, so one row can hold several groups that open
  // independently.
  return sections.map((section, index) => (
    <CollapsibleSection key={index} {...linkContextOf(inputs)} section={section} />
  ));
}

function video({ item, isViewable, screenWidth }: ModuleInputs) {
  const row: VideoRow = item;
  // The component requires an address, and this check also narrows the type for it.
  if (!row.videoUrl) return <EmptyRow />;
  return (
    <VideoBannerModule
      videoUrl={row.videoUrl}
      ratio={row.ratio}
      placeHolderUrl={row.placeHolderUrl}
      autoPlay={row.autoPlay}
      muted={row.muted}
      repeat={row.repeat}
      bannerWidth={screenWidth ?? ThemeManager.metrics.screenWidth()}
      isViewable={isViewable}
    />
  );
}

/**
 * `satisfies` checks the entries against Modules and types their `inputs`, while the object keeps
 * its exact keys.
 */
export const modules = {
  bannerModule: banners,
  bannerModuleCarousel: banners,
  bannerModuleOverlay: banners,
  bannerModuleScroller: banners,
  bannerModuleStrip: banners,
  bannerModuleStripTimer: (inputs) => <TimerBannerModule {...linkContextOf(inputs)} data={inputs.item} />,
  bannerModuleStripSwitchTimer: switchTimer,
  staticNavigation,
  textLinks: (inputs) => <TextLinkModule {...linkContextOf(inputs)} data={inputs.item} />,
  videoModule: video,
} satisfies Modules;
