export interface SendOptions {
  /** Named in an error. */
  service: string;
  method: 'POST' | 'PUT';
  contentType?: string;
  /** A dead connection may never end a request: after so long without progress it is given up. */
  stallMs: number;
  onProgress?: (percent: number) => void;
  /** Ends the upload when it is aborted. */
  signal?: AbortSignal;
}

/** Sends a file, and resolves with any response. Not by `fetch`, which reports no upload progress. */
export function sendFile(
  url: string,
  body: FormData | ArrayBuffer,
  { service, method, contentType, stallMs, onProgress, signal }: SendOptions,
) {
  const request = new XMLHttpRequest();
  let stall: ReturnType<typeof setTimeout> | undefined;
  const abort = () => request.abort();
  function awaitProgress() {
    clearTimeout(stall);
    stall = setTimeout(abort, stallMs);
  }
  signal?.addEventListener('abort', abort);

  return new Promise<{ ok: boolean; status: number; body: string }>((resolve, reject) => {
    request.open(method, url);
    if (contentType) request.setRequestHeader('Content-Type', contentType);
    request.upload.onprogress = ({ lengthComputable, loaded, total }) => {
      awaitProgress();
      if (lengthComputable) onProgress?.(Math.round((loaded / total) * 100));
    };
    request.onload = () => {
      const { status, responseText } = request;
      resolve({ ok: status >= 200 && status < 300, status, body: responseText });
    };
    request.onerror = () => reject(new Error(`Network error during ${service} upload.`));
    request.onabort = () => reject(new Error(`${service} upload aborted.`));
    awaitProgress();
    request.send(body);
    if (signal?.aborted) abort();
  }).finally(() => {
    clearTimeout(stall);
    signal?.removeEventListener('abort', abort);
  });
}
