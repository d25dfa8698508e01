import { View } from "react-native";
import { useCurrentTheme } from "@/services/context";
import { screen } from "@/ui/screen";
import { sharedStyles } from "@/ui/styles";
import { SitePage } from "./bathing/page";

/** One bathing site. */
export default screen("Pool", ({ pool }) => {
  const { backgroundColor } = useCurrentTheme().themeStyles.shapes;
  return (
    <View style={[sharedStyles.container, { backgroundColor }]}>
      {pool && <SitePage key={pool.id} site={pool} />}
    </View>
  );
});
