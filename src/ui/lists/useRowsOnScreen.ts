import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';

/**
 * What a list shows. While another screen covers it, it keeps the rows it had: a browser measures
 * covered rows as nothing, and the list would draw ever more of them to fill itself.
 */
export function useRowsOnScreen<Rows>(rows: Rows): Rows {
  const isOnScreen = useIsFocused();
  const [kept, setKept] = useState(rows);
  if (isOnScreen && kept !== rows) setKept(rows);
  return isOnScreen ? rows : kept;
}
