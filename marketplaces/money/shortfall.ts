/** What a balance lacks for an amount, without the noise of binary fractions; 0 where it is enough. */
export const shortfall = (balance: number, amount: number): number =>
  Math.max(0, (Math.round(amount * 100) - Math.round(balance * 100)) / 100);
