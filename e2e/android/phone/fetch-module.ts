import { SharedObject } from './expo-objects';
import type { HeaderList, Network } from './network';

export const PUSH_TOKEN = 'ExponentPushToken[test]';

/** Expo's push service is the one outside host that the app calls by itself. */
const PUSH_SERVICE = 'https://exp.host/';

/** The native side of `fetch`, which Expo supplies. */
export function fetchModule(network: Network) {
  class NativeResponse extends SharedObject {
    // Expo's subclass defines accessors of the plain names, which read these through `super`.
    received = { url: '', status: 200, headers: new Array<[string, unknown]>(), body: Buffer.of() };

    get url() {
      return this.received.url;
    }
    get status() {
      return this.received.status;
    }
    get _rawHeaders() {
      return this.received.headers;
    }
    async text() {
      return this.received.body.toString();
    }
    async startStreaming() {
      return new Uint8Array(this.received.body);
    }
    async arrayBuffer() {
      return new Uint8Array(this.received.body).buffer;
    }
  }

  class NativeRequest extends SharedObject {
    cancel = () => {};

    constructor(private readonly response: NativeResponse) {
      super();
    }

    async start(url: string, init: { method: string; headers: HeaderList }, body?: Uint8Array) {
      const received = Object.assign(this.response.received, { url });
      if (url.startsWith(PUSH_SERVICE)) {
        received.body = Buffer.from(JSON.stringify({ data: { expoPushToken: PUSH_TOKEN } }));
        return;
      }

      await new Promise<void>((resolve, reject) => {
        const abort = network.send(
          { ...init, url, body },
          {
            head: (status, headers) =>
              Object.assign(received, { status, headers: Object.entries(headers) }),
            data: (bytes) => (received.body = Buffer.concat([received.body, bytes])),
            end: (error) => (error ? reject(new Error(error)) : resolve()),
          },
        );
        this.cancel = () => {
          abort();
          reject(new Error('The request was cancelled.'));
        };
      });
    }
  }

  return { NativeRequest, NativeResponse };
}
