/*
 * Answers count queries by running the underlying query in full and measuring the result. The
 * request passes through schema, injected fault and access check in that order, and the query runs
 * only if none of them refuses.
 */
import * as v from 'valibot';

import { refuse } from '../../engine/refusal';
import { covering, faults } from '../faults';
import { json, parseJson, type Route } from '../http';
import { viewerOf } from '../tokens';
import { encodeValue, pathSchema } from './codec';
import { queryRead, refusalOf, structuredQuerySchema } from './query';

const requestSchema = v.object({
  structuredAggregationQuery: v.object({
    structuredQuery: structuredQuerySchema,
    aggregations: v.tuple([v.object({ alias: v.string(), count: v.object({}) })]),
  }),
});

export const countRoute: Route = {
  method: 'POST',
  path: /^\/v1\/(.+):runAggregationQuery$/,
  async answer({ params: [parent], headers, body }) {
    const request = v.parse(requestSchema, parseJson(body)).structuredAggregationQuery;
    const read = queryRead(v.parse(pathSchema, parent), request.structuredQuery);

    const fault = await faults.read.pass(covering(read.path));
    // An injected failure takes precedence over the access rules; any other fault still leaves
    // them to decide.
    const refusal =
      fault?.effect === 'fail' ? fault : refusalOf(read, viewerOf(headers.authorization));
    if (refusal) refuse(refusal.code, refusal.message);

    // The count is returned under the alias the client chose: three matches under `n` give `{ n: {
    // integerValue: '3' } }`.
    const aggregateFields = { [request.aggregations[0].alias]: encodeValue(read.run().length) };
    return json([{ result: { aggregateFields } }]);
  },
};
