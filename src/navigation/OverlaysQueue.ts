import { openPayment } from "../marketplace/openPayment";

/** Shows what a home has to say one after another, never two things at once. */
export class OverlaysQueue {
  queue: (() => void)[] = [];
  isRunning = false;

  enqueue<Given extends unknown[]>(
    operation: (...given: Given) => void,
    receiver: unknown,
    args: Given,
  ): void {
    this.queue.push(() => operation.apply(receiver, args));
  }

  start = (): void => {
    if (this.isRunning) return;
    this.isRunning = true;
    this.runNext();
  };

  /** Called by each step once its overlay has closed, or when it shows nothing. A bank's page comes first. */
  runNext = (): void => openPayment.whenClosed(this.step);

  private readonly step = (): void => {
    const next = this.queue.shift();
    if (next) next();
    else this.isRunning = false;
  };

  flush(): void {
    this.queue = [];
  }
}
