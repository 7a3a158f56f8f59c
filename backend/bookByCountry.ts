import { type Account, accountOf } from "./accounts";
import type { Call } from "./http";
import type { Country } from "./words";

/** What the signed-in customer has in this country. A customer of old has a history, made when it is first asked for. */
export function bookByCountry<Book>(begin: (call: Call) => Book) {
  const books = new WeakMap<Account, Map<Country, Book>>();
  /** The book, if it has been asked for. */
  const begun = (call: Call): Book | undefined => books.get(accountOf(call))?.get(call.country);
  const bookOf = (call: Call): Book => {
    const account = accountOf(call);
    const own = books.get(account) ?? new Map<Country, Book>();
    books.set(account, own);
    const book = own.get(call.country) ?? begin(call);
    own.set(call.country, book);
    return book;
  };
  return Object.assign(bookOf, { begun });
}
