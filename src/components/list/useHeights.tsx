import type { FlatListProps } from 'react-native';
import type { Entry } from './sections';

type Measuring<Row> = Pick<FlatListProps<Entry<Row>>, 'getItemLayout' | 'CellRendererComponent'>;

const NONE = {};

/** On phones a list learns the positions of its rows by itself. */
export const useHeights = <Row,>(): Measuring<Row> => NONE;
