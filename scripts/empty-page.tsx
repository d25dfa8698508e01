import { Text } from "react-native";

/** What `npm run speed` holds the app against. */
export const AppRoot = () => <Text role="main">Morvik</Text>;
