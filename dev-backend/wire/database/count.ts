import * as v from 'valibot';

import { refuse } from '../../engine/refusal';
import { covering, faults } from '../faults';
import { json, parseJson, type Route } from '../http';
import { viewerOf } from '../tokens';
import { encodeValue, pathSchema } from './codec';
import { NO_ACCESS } from './listen';
import { queryRead, structuredQuerySchema } from './query';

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
    if (fault?.effect === 'fail') refuse(fault.code, fault.message);
    if (!read.isOpenTo(viewerOf(headers.authorization))) refuse(NO_ACCESS.code, NO_ACCESS.message);

    const aggregateFields = { [request.aggregations[0].alias]: encodeValue(read.run().length) };
    return json([{ result: { aggregateFields } }]);
  },
};
