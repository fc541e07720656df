import { settings } from '@/settings';

type Answer = (args: never) => unknown;

/**
 * Stands in for the network in a unit test. Server functions respond from `answers` and are listed
 * in `calls`; any other request goes to `elsewhere`.
 */
export function fakeServer(
  answers: Record<string, Answer>,
  elsewhere: (url: string, request?: RequestInit) => Response = () => new Response(),
) {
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
