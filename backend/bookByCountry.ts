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

/** A list whose history needs an address: as long as there is nothing in it, it is asked for again. */
export function listByCountry<Entry>(history: (call: Call) => readonly Entry[]) {
  const bookOf = bookByCountry((): Entry[] => []);
  const listOf = (call: Call): Entry[] => {
    const list = bookOf(call);
    if (list.length === 0) list.push(...history(call));
    return list;
  };
  return Object.assign(listOf, { begun: bookOf.begun });
}
