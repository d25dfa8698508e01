/** Tags, and links with all that is in them. In "<jan@a.example>" stands an address, no tag. */
const MARKUP = /(<a\b[\s\S]*?<\/a\s*>|<\/?[a-z!](?![^<>="']*@)[^>]*>)/i;
const ADDRESS = /https?:\/\/[^\s<>"']+/gi;

/** A body is plain text or HTML. Of either this makes HTML in which addresses are links and lines end where they did. */
export const wrapURLs = (text: string): string =>
  text
    .split(MARKUP)
    .map((part, index) =>
      // Every second part is markup.
      index % 2
        ? part
        : part
            .replace(/<(?=[^\s<>]+@)/g, "&lt;")
            .replace(ADDRESS, '<a href="$&">$&</a>')
            .replace(/\r?\n/g, "<br/>"),
    )
    .join("");
