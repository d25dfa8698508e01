import { View } from "react-native";
import { useCurrentTheme } from "@/services/context";
import { screen } from "@/ui/screen";
import { sharedStyles } from "@/ui/styles";
import { SitePage } from "./bathing/page";
import { useBathingSites } from "./bathing/queries";

/** One bathing site. */
export default screen("Pool", ({ pool }) => {
  const { backgroundColor } = useCurrentTheme().themeStyles.shapes;
  // The flag may change while the page is open, or over night.
  const { data } = useBathingSites();
  const site = data?.find(({ id }) => id === pool?.id) ?? pool;
  return (
    <View style={[sharedStyles.container, { backgroundColor }]}>
      {site && <SitePage key={site.id} site={site} />}
    </View>
  );
});
