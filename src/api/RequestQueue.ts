import axios, { type AxiosRequestConfig } from "axios";
import { ApiClient } from "./ApiClient";

/**
 * Sends requests one after another, each once the one before has been answered. They are written at once: wherever
 * the customer goes meanwhile, each reaches the marketplace that it was meant for.
 *
 *     ApiClient.post(path, body, queue.next())
 */
export class RequestQueue {
  private last: Promise<unknown> = Promise.resolve();
  private drops = 0;

  /** The options of a request that waits for its turn. */
  next(): AxiosRequestConfig {
    const { drops } = this;
    return {
      adapter: (request) => {
        const mine = this.last.then(() => {
          if (drops !== this.drops) throw new axios.CanceledError();
          return axios.getAdapter(ApiClient.defaults.adapter)(request);
        });
        this.last = mine.catch(() => undefined);
        return mine;
      },
    };
  }

  /** What still waits is not sent any more. */
  drop(): void {
    this.drops += 1;
  }
}
