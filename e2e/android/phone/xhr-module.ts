import { StringDecoder } from 'node:string_decoder';

import type { HeaderList, Network } from './network';
import type { Runtime } from './runtime';

/** The native side of React Native's XMLHttpRequest, for text, as the database SDK uses it. */
export function xhrModule(runtime: Runtime, network: Network) {
  const aborts = new Map<number, () => void>();

  return {
    sendRequest(
      method: string,
      url: string,
      id: number,
      headers: HeaderList,
      data: { string?: string },
      _responseType: string,
      incremental: boolean,
    ) {
      const decoder = new StringDecoder();
      const body = method === 'GET' ? null : data.string;
      let text = '';

      const abort = network.send(
        { method, url, headers, body },
        {
          head: (...head) => runtime.emit('didReceiveNetworkResponse', [id, ...head, url]),
          data(bytes) {
            const part = decoder.write(bytes);
            text += part;
            if (!incremental) return;
            runtime.emit('didReceiveNetworkIncrementalData', [id, part, text.length, -1]);
          },
          end(error) {
            aborts.delete(id);
            if (!incremental && !error) runtime.emit('didReceiveNetworkData', [id, text]);
            runtime.emit('didCompleteNetworkResponse', [id, error]);
          },
        },
      );
      aborts.set(id, abort);
    },
    abortRequest: (id: number) => aborts.get(id)?.(),
  };
}
