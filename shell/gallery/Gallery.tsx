/*
 * Lays out the gallery page: a searchable list of components, the phone with the app's navigation,
 * and the code of the chosen component. The address holds the state that these parts share. A new
 * story changes it in place and useStory renders again, while a new look or direction loads the
 * page anew.
 */
import { useRef, useState } from "react";
import { type BrowserNavigation, NavigationView } from "../navigation";
import { type Address, dir, linkTo, look, looks, openStory, useStory } from "./address";
import { type Entry, entries, findEntries } from "./stories";

export function Gallery({ host }: { host: BrowserNavigation }) {
  const story = useStory();
  // A story name in the address that matches no entry shows the welcome text, as having no story
  // does.
  const entry = entries.find(({ name }) => name === story);
  return (
    <>
      <SideBar story={story} />
      <main id="phone" aria-label="Phone">
        <div id="app">
          <NavigationView host={host} />
        </div>
      </main>
      {entry ? <Code entry={entry} /> : <Welcome />}
    </>
  );
}

function SideBar({ story }: { story: string | undefined }) {
  const [text, setText] = useState("");
  const found = findEntries(text);
  // Taken from the entries found, so a folder without a match disappears along with its heading.
  const folders = [...new Set(found.map(({ folder }) => folder))].sort();
  return (
    <nav className="side" aria-label="Components">
      <header>
        <h1>Component gallery</h1>
        <Choice name="Look" of="look" options={Object.keys(looks).map((key) => [key, key])} current={look} />
        <Choice
          name="Direction"
          of="dir"
          options={[
            ["ltr", "English"],
            ["rtl", "العربية"],
          ]}
          current={dir}
        />
        <input
          type="search"
          aria-label="Find a component"
          placeholder="Find a component"
          value={text}
          onChange={(event) => setText(event.target.value)}
        />
      </header>
      <div className="side-list">
        {!text && <StoryLink isCurrent={!story}>All components</StoryLink>}
        {folders.map((folder) => (
          <section key={folder}>
            <h2>{folder}</h2>
            {found
              .filter((entry) => entry.folder === folder)
              .map(({ name }) => (
                <StoryLink key={name} name={name} isCurrent={name === story}>
                  {name}
                </StoryLink>
              ))}
          </section>
        ))}
        {found.length === 0 && <p>No component has this in its name or its story.</p>}
      </div>
    </nav>
  );
}

interface ChoiceProps {
  name: string;
  /**
   * The part of the address that this choice sets; the other parts stay as they are.
   */
  of: keyof Address;
  options: readonly (readonly [value: string, label: string])[];
  current: string;
}

/**
 * These are plain links, because look and direction are read once when the page loads. With
 * ?look=food&dir=ltr, choosing Arabic leads to ?look=food&dir=rtl, and a chosen story is carried
 * along.
 */
function Choice({ name, of, options, current }: ChoiceProps) {
  return (
    // biome-ignore lint/a11y/useSemanticElements: a fieldset groups the fields of a form, and these are links
    <div role="group" aria-label={name} className="choice">
      {options.map(([value, label]) => (
        <a key={value} href={linkTo({ [of]: value })} aria-current={value === current || undefined}>
          {label}
        </a>
      ))}
    </div>
  );
}

/**
 * Without a name the link drops the story from the address, which is how "All components" works.
 */
function StoryLink({ name, isCurrent, children }: { name?: string; isCurrent: boolean; children: string }) {
  // The page starts again with another look: the list comes back to where it was.
  const reveal = useRef((link: HTMLAnchorElement | null) => {
    // Kept in a ref so that React gets the same function on each render and calls it only when the
    // link comes or goes. A new function each time would pull the list back to the current link
    // whenever it renders. "nearest" leaves the list still if the link is already in view.
    if (link?.ariaCurrent) link.scrollIntoView({ block: "nearest" });
  });
  return (
    <a
      ref={reveal.current}
      href={linkTo({ story: name })}
      aria-current={isCurrent ? "page" : undefined}
      onClick={(event) => {
        // With one of these keys held, the browser follows the href itself, for instance into a
        // new tab.
        if (event.ctrlKey || event.metaKey || event.shiftKey) return;
        // Stops the page load that the href would cause; openStory changes the address and tells
        // useStory instead.
        event.preventDefault();
        openStory(name);
      }}
    >
      {children}
    </a>
  );
}

function Code({ entry }: { entry: Entry }) {
  return (
    <aside className="code" aria-label="Code">
      <h2>{entry.file}</h2>
      {/* biome-ignore lint/a11y/noNoninteractiveTabindex: the keyboard must reach what scrolls */}
      <pre tabIndex={0}>{entry.source}</pre>
    </aside>
  );
}

function Welcome() {
  return (
    <aside className="code" aria-label="Welcome">
      <h2>Everything the screens are built from</h2>
      <p>
        Choose a component to see its states alone, with the code that draws them. The phone is a real one:
        press, type and scroll.
      </p>
      <p>
        A component joins the gallery with a file <code>Name.gallery.tsx</code> beside it.
      </p>
    </aside>
  );
}
