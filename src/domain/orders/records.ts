import * as v from 'valibot';

import { field, record, type RecordOf } from '@/core/backend/fields';

/** A household's sell request or a paid waste haul. An organisation's pickup order has no kind. */
const ORDER_KINDS = ['sell', 'haul'] as const;

const orderMaterialSchema = v.object({
  materialId: v.string(),
  estimatedQty: field.number(),
  /** Organisations' orders only. */
  variantLabel: field.maybeText(),
  /** This and the two below: sell requests only. */
  unit: field.maybeText(),
  askingPriceMnt: field.maybeNumber(),
  photoPath: field.maybeText(),
});
export type OrderMaterial = v.InferOutput<typeof orderMaterialSchema>;

const addressAreaSchema = v.object({
  aimag: field.maybeText(),
  district: field.maybeText(),
  khoroo: field.maybeNumber(),
  soum: field.maybeText(),
});
export type AddressArea = v.InferOutput<typeof addressAreaSchema>;

const degrees = v.pipe(v.number(), v.finite());

/** A geo point; some orders hold a plain pair instead. */
const locationSchema = v.union([
  v.object({ latitude: degrees, longitude: degrees }),
  v.pipe(
    v.object({ lat: degrees, lng: degrees }),
    v.transform(({ lat, lng }) => ({ latitude: lat, longitude: lng })),
  ),
]);
export type OrderLocation = v.InferOutput<typeof locationSchema>;

const claimFields = {
  claimedByCenterId: field.maybeText(),
  claimedAt: field.maybeDate(),
  claimedByCenterName: field.maybeText(),
  claimedByCenterPhone: field.maybeText(),
  claimedByCenterRating: field.maybeNumber(),
  claimedByCenterLat: field.maybeNumber(),
  claimedByCenterLng: field.maybeNumber(),
};

const routeFields = {
  assignedVehicleId: field.maybeText(),
  assignedVehicleName: field.maybeText(),
  assignedVehiclePlate: field.maybeText(),
  assignedDriverName: field.maybeText(),
  assignedDriverPhone: field.maybeText(),
  plannedRouteDate: field.maybeText(),
  /** Absent on a stop that was added after the last optimisation. */
  routeSequence: field.maybeNumber(),
  routeEtaClock: field.maybeText(),
  routeLegDistanceKm: field.maybeNumber(),
};

const haulFields = {
  wasteCategory: field.maybeText(),
  wasteAmountValue: field.maybeNumber(),
  wasteAmountUnit: field.maybeText(),
  wasteDescription: field.maybeText(),
  wastePhotoUrls: field.list(v.string()),
  feeMnt: field.maybeNumber(),
  /** What the buying point earns for the haul. */
  centerPayoutMnt: field.maybeNumber(),
  haulCheckoutUrl: field.maybeText(),
  paidAt: field.maybeDate(),
  refundState: field.maybeOneOf(['requested', 'owed', 'refunded']),
  refundOwedReason: field.maybeText(),
  refundDeclineReason: field.maybeText(),
};

/** `pickupOrders/{orderId}`: every kind of order. Only the server writes it. */
export const pickupOrderRecord = record('orderId', {
  orderId: field.text(),
  orderKind: field.maybeOneOf(ORDER_KINDS),
  /** A key of `ORDER_STATUS`, or one that a newer server knows. */
  status: field.text(),
  requesterId: field.text(),
  requesterName: field.maybeText(),
  requesterPhone: field.maybeText(),
  requesterType: field.maybeText(),
  requesterOrgType: field.maybeText(),
  location: field.maybe(locationSchema),
  addressFormatted: field.maybeText(),
  addressArea: field.maybe(addressAreaSchema),
  materials: field.list(orderMaterialSchema),
  preferredWindows: field.list(v.object({ date: field.text(), timeOfDay: field.text() })),
  preferredCenterId: field.maybeText(),
  preferredCenterName: field.maybeText(),
  createdAt: field.maybeDate(),
  expiresAt: field.maybeDate(),
  verificationId: field.maybeText(),
  verificationTotalMnt: field.maybeNumber(),
  completedAt: field.maybeDate(),
  cancelledAt: field.maybeDate(),
  cancelReason: field.maybeText(),
  hasOpenIssue: field.flag(),
  issueReports: field.list(v.unknown()),
  ...claimFields,
  ...routeFields,
  ...haulFields,
});
export type PickupOrder = RecordOf<typeof pickupOrderRecord>;

/** What the server writes on an order that is on a vehicle's route. */
export type RouteAssignment = Pick<PickupOrder, keyof typeof routeFields>;

/** `orderFeedback/{orderId}`: the organisation's feedback on a finished order. */
export const orderFeedbackRecord = record('orderId', {
  orderId: field.text(),
  score: field.number(),
  comment: field.maybeText(),
});
export type OrderFeedback = RecordOf<typeof orderFeedbackRecord>;
