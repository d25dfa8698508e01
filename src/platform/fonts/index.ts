/** `files` are the font files by the names that styles use. */
export const loadFonts = (files: Record<string, unknown>) =>
  Promise.all(
    Object.entries(files).map(async ([name, file]) =>
      document.fonts.add(await new FontFace(name, `url("${file}")`).load()),
    ),
  );
