import * as v from 'valibot';

import { field, record, type RecordOf } from '@/core/backend/fields';

/** `products/{productId}` */
export const productRecord = record('productId', {
  productId: field.text(),
  name: field.text(),
  description: field.maybeText(),
  categoryId: field.maybeText(),
  priceMnt: field.number(),
  /** The first one is the thumbnail. */
  imageUrls: field.list(v.string()),
  /** Units left: none means unlimited, 0 sold out. */
  stock: field.maybeNumber(),
  order: field.maybeNumber(),
  active: field.flag(),
  viewCount: field.number(),
  ratingAvg: field.number(),
  ratingCount: field.number(),
});
export type Product = RecordOf<typeof productRecord>;

/** `productCategories/{categoryId}` */
export const productCategoryRecord = record('categoryId', {
  categoryId: field.text(),
  name: field.text(),
  order: field.maybeNumber(),
  active: field.flag(),
});
export type ProductCategory = RecordOf<typeof productCategoryRecord>;

const FULFILLMENTS = ['pickup', 'delivery'] as const;
export type Fulfillment = (typeof FULFILLMENTS)[number];

const deliveryAddressSchema = v.object({
  formatted: field.text(),
  lat: field.maybeNumber(),
  lng: field.maybeNumber(),
});
export type DeliveryAddress = v.InferOutput<typeof deliveryAddressSchema>;

/** `productOrders/{orderId}` */
export const productOrderRecord = record('orderId', {
  orderId: field.text(),
  buyerUid: field.text(),
  /** "pending_payment", "paid", "fulfilled" or "cancelled"; any other is shown as it is. */
  status: field.text(),
  /** Names and unit prices as they were when the order was made. */
  items: field.list(
    v.object({
      productId: field.text(),
      name: field.text(),
      qty: field.number(),
      priceMnt: field.number(),
    }),
  ),
  fulfillment: field.oneOf(FULFILLMENTS, 'pickup'),
  deliveryAddress: field.maybe(deliveryAddressSchema),
  subtotalMnt: field.number(),
  /** The money value of `pointsRedeemed`. */
  discountMnt: field.number(),
  pointsRedeemed: field.number(),
  deliveryFeeMnt: field.number(),
  /** What is paid in money. */
  totalMnt: field.number(),
  createdAt: field.maybeDate(),
});
export type ProductOrder = RecordOf<typeof productOrderRecord>;

/** `products/{productId}/reviews`: at most one for each account. */
export const reviewRecord = record('documentId', {
  documentId: field.text(),
  /** The id by which the server knows the review. */
  reviewId: field.text(),
  userUid: field.text(),
  authorName: field.text(),
  score: field.number(),
  text: field.maybeText(),
  updatedAt: field.maybeDate(),
});
export type Review = RecordOf<typeof reviewRecord>;
