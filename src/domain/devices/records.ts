import { field, record, type RecordOf } from '@/core/backend/fields';

/** `deviceCategories/{nodeId}`: a category or a model in the tree of device prices. */
export const deviceNodeRecord = record('nodeId', {
  nodeId: field.text(),
  /** None at the top level. */
  parentId: field.maybeText(),
  name: field.text(),
  note: field.maybeText(),
  imageUrl: field.maybeText(),
  imagePublicId: field.maybeText(),
  /** Equal for a fixed price; both absent for a group without a price of its own. */
  priceMinMnt: field.maybeNumber(),
  priceMaxMnt: field.maybeNumber(),
  order: field.number(),
  active: field.flag(true),
  /** A material icon's key or an emoji, rendered when there is no picture. */
  icon: field.maybeText(),
});
export type DeviceNode = RecordOf<typeof deviceNodeRecord>;
