import { RequestState } from "../../../store/states";
import { uuid } from "../../../utils/uuid";
import type { BannerRow, CmsBanner } from "../../banners/CmsBanner";
import { type ModuleType, StaticModuleTypes } from "../../StaticModuleTypes";

/** The promotion records of a slot that stayed empty. */
export interface SlotTracking {
  gapt?: CmsBanner["gapt"];
}

/** A banner of a row that has places for ads. */
export interface AdSlot extends CmsBanner {
  /** The ad server fills this banner; its own picture is shown when there is no ad. */
  slotId?: string;
  /** Of an ad that the page brings itself. */
  id?: string;
}

export interface SlotBanner extends AdSlot {
  uuid?: string;
  /** Of empty slots, which count as seen with this banner. */
  siblingGapt?: readonly SlotTracking[];
}

/** An ad, by either of its names the one for a slot. Its members replace those of the slot's banner. */
export interface SlotAd extends CmsBanner {
  id?: string;
  slotCode?: string;
}

export interface AdRow extends BannerRow {
  banners?: readonly (AdSlot | null | undefined)[];
}

export interface MergedRow extends AdRow {
  banners: readonly SlotBanner[];
  /** Of empty slots, when no banner is left to carry it. */
  detachedGapt: readonly SlotTracking[];
}

/** What stands at a banner's place after the merge. */
interface Place {
  banner: SlotBanner;
  /** Its number in the row. */
  index: number;
  isEmpty: boolean;
}

const { BANNER_MODULE, BANNER_MODULE_STRIP, BANNER_MODULE_CAROUSEL, BANNER_SLIDER } = StaticModuleTypes;

const plainTypes: Partial<Record<string, ModuleType>> = {
  adBannerModuleStrip: BANNER_MODULE_STRIP,
  contextualAdBannerModuleStrip: BANNER_MODULE_STRIP,
  adBannerModuleCarousel: BANNER_MODULE_CAROUSEL,
  contextualAdBannerModuleCarousel: BANNER_MODULE_CAROUSEL,
  adBannerSlider: BANNER_SLIDER,
  contextualAdBannerSlider: BANNER_SLIDER,
};

const placeholderRatio = 0.2;

function fill(slot: SlotBanner, state: RequestState, ads: readonly SlotAd[]): SlotBanner | undefined {
  if (state === RequestState.DEFAULT || state === RequestState.LOADING) {
    return { ...slot, imageUrl: null, ratio: slot.ratio || placeholderRatio, gapt: null };
  }
  const { slotId } = slot;
  const ad =
    state === RequestState.SUCCESS &&
    (ads.find(({ id }) => id === slotId) ?? ads.find(({ slotCode }) => slotCode === slotId));
  if (ad) return { ...slot, ...ad, isAdBanner: true };
  return slot.imageUrl ? slot : undefined;
}

/** Where a slot stayed empty, the next banner of the page's own moves up, past the ads between them. */
function closeGaps(places: readonly Place[]): SlotBanner[] {
  const ordered = new Set<Place>();
  for (const place of places) {
    const next = place.isEmpty
      ? places.find((other) => !other.isEmpty && !other.banner.slotId && !ordered.has(other))
      : place;
    if (next) ordered.add(next);
  }
  return [...ordered].map(({ banner }) => banner);
}

/** Fills the ad slots of a row, which is then an ordinary row of banners. */
export class AdsManager {
  static getSlotIds({ banners }: AdRow): string[] {
    return (banners ?? []).flatMap((banner) => banner?.slotId || []);
  }

  static mapModuleType(type = ""): ModuleType {
    return (Object.hasOwn(plainTypes, type) && plainTypes[type]) || BANNER_MODULE;
  }

  static mergeData(state: RequestState, row: AdRow, ads: readonly SlotAd[]): MergedRow {
    const places = (row.banners ?? []).flatMap((own, index): Place[] => {
      if (!own) return [];
      const banner = own.slotId ? fill(own, state, ads) : own;
      return [{ banner: { ...(banner ?? own), uuid: uuid() }, index, isEmpty: !banner }];
    });
    const banners = closeGaps(places);
    const merged = { ...row, type: AdsManager.mapModuleType(row.type), banners };
    const emptySlots = places.filter(({ isEmpty }) => isEmpty);
    const tracking = ({ banner: { gapt } }: Place): SlotTracking => ({ gapt });
    if (banners.length === 0) return { ...merged, detachedGapt: emptySlots.map(tracking) };

    for (const slot of emptySlots) {
      const carrier = banners[slot.index];
      const last = banners.at(-1);
      if (carrier) carrier.siblingGapt = [tracking(slot)];
      else if (last) last.siblingGapt = [...(last.siblingGapt ?? []), tracking(slot)];
    }
    return { ...merged, detachedGapt: [] };
  }
}
