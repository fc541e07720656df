/**
 * Gives the English for the two lines shown when the map fails to load: what happened, and the
 * advice to reopen the app.
 */
export const EMBEDDED_MAP = {
  'Газрын зураг гарсангүй': 'The map could not load',
  'Аппыг хааж дахин нээнэ үү.': 'Please close the app and open it again.',
};
