import { LinearGradient } from "expo-linear-gradient";
import { useCurrentTheme } from "@/services/context";
import { screen, useOpeningNumber } from "@/ui/screen";
import { useCaption } from "@/ui/screen/captions";
import { sharedStyles } from "@/ui/styles";
import { ArticlePages } from "./articles/article-pages";

/** One article or announcement, with its neighbours to be swiped. */
export default screen("Article", (opening) => {
  const { bgGradientColors } = useCurrentTheme().themeStyles;
  useCaption({ name: opening.mode === "alert" ? "Alert" : "Article" });
  return (
    <LinearGradient colors={bgGradientColors} style={sharedStyles.container}>
      <ArticlePages key={useOpeningNumber()} opening={opening} />
    </LinearGradient>
  );
});
