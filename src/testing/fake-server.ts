import { settings } from '@/settings';

type Answer = (args: never) => unknown;

type Responder = (url: string, request?: RequestInit) => Response;

/** Files are sent by this older kind of request, for its progress. */
const uploadRequest = (respond: Responder) =>
  class {
    upload = {};
    status = 0;
    responseText = '';
    onload = () => {};
    private url = '';
    private request = { method: '', headers: {} };

    open(method: string, url: string) {
      this.url = url;
      this.request.method = method;
    }

    setRequestHeader(name: string, value: string) {
      this.request.headers = { [name]: value };
    }

    send() {
      this.status = respond(this.url, this.request).status;
      this.onload();
    }
  };

/**
 * Stands in for the network in a unit test. Server functions respond from `answers` and are listed
 * in `calls`; any other request goes to `elsewhere`.
 */
export function fakeServer(
  answers: Record<string, Answer>,
  elsewhere: Responder = () => new Response(),
) {
  Object.assign(globalThis, { XMLHttpRequest: uploadRequest(elsewhere) });
  const calls: [name: string, args: unknown][] = [];

  globalThis.fetch = async (input, request) => {
    const url = String(input);
    const name = url.split(`/${settings.functionsRegion}/`)[1];
    if (!name) return elsewhere(url, request);

    const { data }: { data: never } = JSON.parse(String(request?.body));
    calls.push([name, data]);
    const answer = answers[name];
    return answer
      ? new Response(JSON.stringify({ result: (await answer(data)) ?? null }))
      : new Response(JSON.stringify({ error: { status: 'UNAVAILABLE' } }), { status: 503 });
  };

  return { calls };
}
