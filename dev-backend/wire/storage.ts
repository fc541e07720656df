import { linkAllows, PUBLIC_PREFIX, putFile, readFile } from '../engine/files';
import { content, reject, type Route } from './http';

const OBJECT = /^\/storage\/(.+)$/;

export function serveFile(key: string) {
  const { contentType, body } = readFile(key) ?? reject(404, 'No such object.');
  return content(contentType, body);
}

export const storageRoutes: Route[] = [
  {
    method: 'PUT',
    path: OBJECT,
    answer({ params: [key = ''], url, headers, body }) {
      const contentType = headers['content-type'] ?? '';
      if (!linkAllows(url.searchParams, key, `PUT ${contentType}`)) reject(403, 'No valid grant.');
      putFile(key, { contentType, body });
      return {};
    },
  },
  {
    method: 'GET',
    path: OBJECT,
    answer({ params: [key = ''], url }) {
      const open = key.startsWith(PUBLIC_PREFIX) || linkAllows(url.searchParams, key, 'GET');
      return open ? serveFile(key) : reject(403, 'No valid link.');
    },
  },
];
