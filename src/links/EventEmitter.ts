/*
 * A synchronous event bus whose payload types all follow from one map of channels. A single
 * emitter holds the listeners, and `raise` and `subscribe` bind a channel to it to make the
 * function pairs of the exported object. Nothing is queued: an event on a channel without
 * listeners is lost, which is why DeepLinkManager keeps links back until the tab roots listen. For
 * that, `onDeepLink` also announces each new listener on a second channel.
 */
import type { FoodRestaurantMappedData } from "../../marketplaces/food/FoodRestaurantData";
import { platform, type Subscription } from "../../platform";
import type { DeepLinkEvent } from "./DeepLinkEvent";

/**
 * Each tuple is the argument list of its channel's listeners, so an empty one means a call without
 * arguments.
 */
interface Events {
  deepLink: [event: DeepLinkEvent];
  /** A tab root began to listen for links. */
  deepLinkListener: [];
  scrollToTop: [];
  catalogReload: [];
  fullCartReload: [flag?: boolean];
  fullCheckoutReload: [];
  vipMembershipChanged: [title?: string, message?: string];
  vipMembershipFailed: [title?: string, message?: string];
  vipMembershipCancelled: [];
  vipPaymentChanged: [];
  restaurantReload: [];
  restaurantReloaded: [restaurant: FoodRestaurantMappedData];
  openFoodHomeScreenFilters: [];
  htCartChange: [storeCode: string];
}
type Channel = keyof Events;
type Listener<Name extends Channel> = (...payload: Events[Name]) => void;

class Emitter {
  /**
   * `never` lets listeners with different payloads share one map; `emit` casts back to the
   * channel's own type.
   */
  private readonly channels = new Map<Channel, Map<object, Listener<never>>>();

  addListener<Name extends Channel>(channel: Name, listener: Listener<Name>): Subscription {
    const listeners = this.channels.get(channel) ?? new Map<object, Listener<never>>();
    this.channels.set(channel, listeners);
    // A fresh key for each subscription: the same function added twice is called twice, and each
    // `remove` takes away its own entry only. Removing again does nothing.
    const key = {};
    listeners.set(key, listener);
    return { remove: () => void listeners.delete(key) };
  }

  emit<Name extends Channel>(channel: Name, ...payload: Events[Name]): void {
    // The copy settles who hears this event: a listener added meanwhile waits for the next one,
    // and one removed meanwhile is still called.
    for (const listener of [...(this.channels.get(channel)?.values() ?? [])]) {
      try {
        (listener as Listener<Name>)(...payload);
      } catch (error) {
        // One listener's fault must not keep the event from the others.
        platform.crashReporter?.captureException(error);
      }
    }
  }

  listenerCount(channel: Channel): number {
    return this.channels.get(channel)?.size ?? 0;
  }

  /**
   * Empties the channel's map but keeps it, so subscriptions handed out before can still be
   * removed without effect.
   */
  removeAllListeners(channel: Channel): void {
    this.channels.get(channel)?.clear();
  }
}

const emitter = new Emitter();
const raise =
  <Name extends Channel>(channel: Name) =>
  (...payload: Events[Name]): void =>
    emitter.emit(channel, ...payload);
const subscribe =
  <Name extends Channel>(channel: Name) =>
  (listener: Listener<Name>): Subscription =>
    emitter.addListener(channel, listener);

/** The app-wide event bus: things that happened, for parts of the app that share no state. */
export const EventEmitter = {
  EVENTS: { DEEP_LINK: "deepLink" },
  emitter,

  handleDeepLink: raise("deepLink"),
  onDeepLink(listener: Listener<"deepLink">): Subscription {
    const subscription = emitter.addListener("deepLink", listener);
    // Comes after the listener is in place, since DeepLinkManager counts listeners when it hears
    // this: the fifth of five tab roots must find a count of 5.
    emitter.emit("deepLinkListener");
    return subscription;
  },

  scrollToTop: raise("scrollToTop"),
  onScrollToTop: subscribe("scrollToTop"),
  catalogReload: raise("catalogReload"),
  onCatalogReload: subscribe("catalogReload"),
  fullCartReload: raise("fullCartReload"),
  onFullCartReload: subscribe("fullCartReload"),
  fullCheckoutReload: raise("fullCheckoutReload"),
  onFullCheckoutReload: subscribe("fullCheckoutReload"),
  vipMembershipChanged: raise("vipMembershipChanged"),
  onVipMembershipChanged: subscribe("vipMembershipChanged"),
  vipMembershipFailed: raise("vipMembershipFailed"),
  onVipMembershipFailed: subscribe("vipMembershipFailed"),
  vipMembershipCancelled: raise("vipMembershipCancelled"),
  onVipMembershipCancelled: subscribe("vipMembershipCancelled"),
  vipPaymentChanged: raise("vipPaymentChanged"),
  onVipPaymentChanged: subscribe("vipPaymentChanged"),
  restaurantReload: raise("restaurantReload"),
  onRestaurantReload: subscribe("restaurantReload"),
  restaurantReloaded: raise("restaurantReloaded"),
  onRestaurantReloaded: subscribe("restaurantReloaded"),
  onOpenFoodHomeScreenFilters: subscribe("openFoodHomeScreenFilters"),
  htCartChange: raise("htCartChange"),
  onHTCartChange: subscribe("htCartChange"),
} as const;
