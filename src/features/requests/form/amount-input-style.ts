import type { TextStyle } from 'react-native';

/** An amount fills its row beside its unit, as high as the pickers around it. */
export const amountInputStyle: TextStyle = {
  flex: 1,
  minWidth: 0,
  height: 52,
  paddingHorizontal: 14,
  fontSize: 15,
};
