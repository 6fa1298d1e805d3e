import { Text } from 'react-native';

/** What the tools themselves cost: an app of one text, built like ours. */
export const App = () => <Text>تاورو</Text>;
