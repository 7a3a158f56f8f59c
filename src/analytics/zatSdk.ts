/*
 * Queues analytics events and posts them in batches. init() must come first: it stores the
 * identity, bounds the options and starts the timers that flush the buffer and reread the device
 * ids. track() copies the identity into an event and hands it to a promise queue, where additions
 * and posts run one after another. A batch leaves when it is full, when the last flush is too long
 * ago, on the timer or through sendNow().
 */
import axios from "axios";
import { Dimensions, type ScaledSize } from "react-native";
import { platform } from "../../platform";
import { attempt } from "./harmless";

/** The phone, as every event describes it. */
interface DeviceBlock {
  dm: string;
  dos: string;
  d: string;
  sr: string;
  vps: string;
  /**
   * The ids are missing until they have been read; "ios" fills idfa and idfv, other values of pf
   * fill gaid and aid.
   */
  idfa?: string;
  idfv?: string;
  gaid?: string;
  aid?: string;
}

interface Identity {
  pc: string;
  vid: string;
  lo: string;
  pf: string;
  d: DeviceBlock;
  uid?: string;
}

export type TrackerParameters = Record<string, unknown>;

export interface TrackerEvent extends Partial<Identity> {
  em: TrackerParameters;
  ev: string;
  ts: number;
}

export interface TrackerOptions {
  bufferLimit?: unknown;
  flushTimeout?: unknown;
  idRefreshTimeout?: unknown;
}

const REQUEST_TIMEOUT = 10_000;

/**
 * Only whole numbers are pulled into the range; anything else, such as "2" or 2.5, gives the
 * default.
 */
function bounded(option: unknown, lowest: number, highest: number, otherwise: number): number {
  return typeof option === "number" && Number.isInteger(option)
    ? Math.min(Math.max(option, lowest), highest)
    : otherwise;
}

/**
 * Turns layout units into physical pixels: 390 by 844 at scale 3 gives "1170x2532".
 */
const pixels = ({ width, height, scale }: ScaledSize) => `${width * scale}x${height * scale}`;

/**
 * 0 and false are values and stay; the text "undefined" counts as empty.
 */
const isEmpty = (value: unknown) => value == null || value === "" || value === "undefined";

function withoutEmpty<Entries extends object>(entries: Entries): Partial<Entries> {
  return Object.fromEntries(
    Object.entries(entries).filter(([, value]) => !isEmpty(value)),
  ) as Partial<Entries>;
}

/** Every event shares the block, and so leaves with the ids last read. */
async function readIds(pf: string, device: DeviceBlock): Promise<void> {
  const { advertisingId, vendorId, androidId } = await platform.deviceInfo.getIds();
  const ids =
    pf === "ios" ? { idfa: advertisingId, idfv: vendorId } : { gaid: advertisingId, aid: androidId };
  Object.assign(device, ids);
}

/** Collects events and posts them in batches to the shop's tracking host. */
export class ZatSdk {
  initialized = false;
  private url = "";
  private params: Identity | undefined;
  private bufferLimit = 5;
  private flushTimeout = 2000;
  private buffer: TrackerEvent[] = [];
  private lastFlush = Date.now();
  /** Settles when no event is being added and no batch sent. */
  private lock: Promise<void> = Promise.resolve();

  init(url: string, pc: string, vid: string, lo: string, pf: string, options: TrackerOptions = {}): void {
    this.url = url;
    this.bufferLimit = bounded(options.bufferLimit, 1, 5, 5);
    this.flushTimeout = bounded(options.flushTimeout, 1000, 20_000, 2000);
    const idRefreshTimeout = bounded(options.idRefreshTimeout, 60_000, 600_000, 60_000);
    const { brand, model, systemVersion, deviceType } = platform.deviceInfo;
    const d: DeviceBlock = {
      dm: `${brand} ${model}`,
      dos: `${pf} ${systemVersion}`,
      d: deviceType,
      sr: pixels(Dimensions.get("screen")),
      vps: pixels(Dimensions.get("window")),
    };
    this.params = { pc, vid, lo, pf, d };
    const refreshIds = () => void attempt(() => readIds(pf, d));
    refreshIds();
    this.initialized = true;
    // The timer uses the same queue as track(), so it can't post a buffer that is already on its
    // way.
    setInterval(() => void this.exclusively(() => this.flush()), this.flushTimeout);
    setInterval(refreshIds, idRefreshTimeout);
    axios.get(`${url}/init`, { timeout: REQUEST_TIMEOUT }).catch(() => undefined);
  }

  track(ev: string, em: TrackerParameters = {}): void {
    if (!this.initialized) return;
    // Built before queueing, so the time, locale and customer code are those of the call, even if
    // the event then waits behind a slow post.
    const event = { em: withoutEmpty(em), ev, ts: Date.now(), ...withoutEmpty(this.params ?? {}) };
    void this.exclusively(async () => {
      this.buffer.push(event);
      const isDue = Date.now() - this.lastFlush > this.flushTimeout;
      // Awaiting the post keeps the queue closed until the buffer has been emptied.
      if (isDue || this.buffer.length >= this.bufferLimit) await this.flush();
    });
  }

  updateLocale(lo: string): void {
    if (this.params) this.params.lo = lo;
  }

  updateCustomerCode(uid: string | null): void {
    if (this.params) this.params.uid = uid ?? undefined;
  }

  /** Settles when the waiting events have left, or after a second on a slow network. */
  async sendNow(): Promise<void> {
    const limit = new Promise<void>((resolve) => setTimeout(resolve, 1000));
    // The limit ends only the wait; the post itself goes on.
    await Promise.race([this.exclusively(() => this.flush()), limit]);
  }

  /** A batch that fails is dropped: newer events matter more than a growing backlog. */
  private async flush(): Promise<void> {
    if (this.buffer.length === 0) return;
    await axios
      .post(`${this.url}/track/v2/`, this.buffer, { timeout: REQUEST_TIMEOUT })
      .catch(() => undefined);
    // Every addition runs through the queue, so nothing joined the buffer during the post and this
    // discards only what was in the batch.
    this.buffer = [];
    this.lastFlush = Date.now();
  }

  private exclusively(task: () => Promise<void>): Promise<void> {
    // The catch keeps the chain going: a rejected lock would make `then` skip every later task.
    // Callers therefore never see a rejection.
    this.lock = this.lock.then(task).catch(() => undefined);
    return this.lock;
  }
}

export const zatSdk = new ZatSdk();
