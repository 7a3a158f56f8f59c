/*
 * Asks the server for a streaming token and renews it by a timer that each good answer sets anew.
 * Every request takes a number, and an answer counts only while its number is the latest; end and
 * restart raise it to cut off what is under way. A refusal stops the renewals and is reported with
 * its reason until restart is called.
 */
import { ScreenState } from "../../../store/states";
import { refreshInterval } from "../../../utils/refreshInterval";
import type { StreamingToken } from "../../LeagueData";
import { ZURService } from "../../ZURService";
import { ZURUtil } from "../../ZURUtil";

/** Why the customer can't watch. */
export const ZURPlayerErrorType = Object.freeze({
  General: "general",
  Subscription: "subscription",
  Login: "login",
  MultipleDevices: "multiple_devices",
});
export type ErrorType = (typeof ZURPlayerErrorType)[keyof typeof ZURPlayerErrorType];

const { General, Subscription, Login, MultipleDevices } = ZURPlayerErrorType;
/**
 * Any other status, or no answer at all, becomes General.
 */
const refusals: Record<number, [type: ErrorType, event: string]> = {
  400: [MultipleDevices, "rsl_video_screen_limit"],
  401: [Subscription, "rsl_video_subscription_invalid"],
  403: [Login, "rsl_video_login_error"],
};

export interface AccessState {
  status: ScreenState;
  errorType?: ErrorType;
}

interface Listener {
  onChange: (state: AccessState) => void;
  onRefusal: (event: string, msg: string) => void;
}

const FIRST_INTERVAL = 60_000;

/** The customer's right to watch, asked for again for as long as they do. */
export class StreamingAccess {
  token: string | undefined;
  private state: AccessState = { status: ScreenState.DEFAULT };
  private interval: number;
  private timer: ReturnType<typeof setTimeout> | undefined;
  /** The number of the last request: what comes of others is no longer asked for. */
  private latest = 0;

  constructor(
    firstInterval: number | undefined,
    private readonly listener: Listener,
  ) {
    this.interval = refreshInterval(firstInterval, FIRST_INTERVAL);
  }

  /** `reset` takes the right over from another device. */
  async getCookie(reset = false): Promise<void> {
    this.latest += 1;
    const mine = this.latest;
    // A renewal keeps SUCCESS, so the video isn't interrupted by a loading state.
    if (this.state.status !== ScreenState.SUCCESS) this.change({ status: ScreenState.LOADING });
    try {
      const options = reset ? { headers: { "reset-player-session": true } } : undefined;
      const { data } = await ZURService.getCookie(options);
      if (mine !== this.latest) return;
      const { token, tokenRefreshIntervalV2 } = (data ?? {}) as StreamingToken;
      // Set before the change is reported, because the player reads it from here when it renders
      // again.
      this.token = token;
      this.interval = refreshInterval(tokenRefreshIntervalV2, this.interval);
      // Calls can overlap with a waiting timer; clearing it keeps a single chain of renewals. The
      // next one never repeats the reset.
      clearTimeout(this.timer);
      this.timer = setTimeout(() => void this.getCookie(), this.interval);
      this.change({ status: ScreenState.SUCCESS });
    } catch (failure) {
      if (mine !== this.latest) return;
      this.end();
      const { response } = failure as { response?: { status?: number } };
      const [errorType, event] = refusals[response?.status ?? 0] ?? [General, "rsl_video_error"];
      this.listener.onRefusal(event, ZURUtil.getZURError(failure));
      this.change({ status: ScreenState.ERROR, errorType });
    }
  }

  /** From the beginning, as after a refusal. */
  restart(reset = false): void {
    this.end();
    // Needed after SUCCESS, where getCookie alone would report no loading.
    this.change({ status: ScreenState.LOADING });
    void this.getCookie(reset);
  }

  /**
   * Not final: getCookie or restart can begin again afterwards.
   */
  end(): void {
    this.latest += 1;
    clearTimeout(this.timer);
  }

  private change(state: AccessState): void {
    this.state = state;
    this.listener.onChange(state);
  }
}
