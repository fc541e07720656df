import { readdirSync } from 'node:fs';
import { join } from 'node:path';

/** The path of every route file, without its groups: "/org/orders/[orderId]". */
export const APP_ROUTES = readdirSync(join(__dirname, '../app'), {
  recursive: true,
  encoding: 'utf8',
})
  .map((file) => file.split(/[\\/]/))
  .filter((segments) => /^[^_+].*\.tsx$/.test(segments.at(-1) ?? ''))
  .map((segments) => segments.map((segment) => segment.replace(/\.tsx$/, '')))
  .map((segments) => `/${segments.filter((name) => !/^(index|\(.*\))$/.test(name)).join('/')}`)
  .sort();
