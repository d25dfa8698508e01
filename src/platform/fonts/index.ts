/** `files` are the font files by the names that styles use. The browser loads each when a text first needs it. */
export async function loadFonts(files: Record<string, unknown>) {
  for (const [name, file] of Object.entries(files))
    document.fonts.add(new FontFace(name, `url("${file}")`, { display: "swap" }));
}
