import { act, renderHook, waitFor } from '@testing-library/react-native';

import { auth } from '@/core/backend/firebase';
import { fakeServer } from '@/testing/fake-server';

import { extensionOf } from './extension';
import { uploadToCloudinary } from './media-service';
import { r2DownloadUrl, uploadToR2 } from './object-storage';
import { useR2Url } from './use-r2-url';

jest.mock('expo-file-system', () => ({
  File: class {
    arrayBuffer = async () => new ArrayBuffer(8);
  },
}));

afterEach(() => jest.restoreAllMocks());

test.each([
  ['photo.HEIC', 'image/jpeg', 'heic'],
  ['archive.tar.gz', 'image/png', 'gz'],
  ['scan.abcdef', 'image/png', 'png'],
  [undefined, 'image/jpeg', 'jpg'],
  [undefined, 'image/JPEG', 'jpeg'],
  [undefined, 'image/svg+xml', 'webp'],
  [undefined, 'png', 'webp'],
])('%s of type %s is stored as .%s', (name, type, extension) => {
  expect(extensionOf(name, type)).toBe(extension);
});

describe('object storage', () => {
  const stored = { key: 'kyc/u/1.jpg', bucket: 'b', publicUrl: '' };

  function storageAnswering(status: number, contentType?: string) {
    const puts: (RequestInit | undefined)[] = [];
    const { calls } = fakeServer(
      { getR2UploadUrl: () => ({ ...stored, uploadUrl: 'https://storage/put', contentType }) },
      (_, request) => {
        puts.push(request);
        return new Response('', { status });
      },
    );
    return { calls, puts };
  }

  test.each([
    [undefined, 'image/jpeg'],
    ['image/webp', 'image/webp'],
  ])('a file of unknown type, granted as %s, is sent as %s', async (granted, sent) => {
    const { calls, puts } = storageAnswering(200, granted);
    expect(await uploadToR2({ uri: 'file:///1' }, 'kyc')).toEqual(stored);
    expect(calls).toEqual([
      ['getR2UploadUrl', { purpose: 'kyc', ext: 'jpg', contentType: 'image/jpeg' }],
    ]);
    expect(puts).toMatchObject([{ method: 'PUT', headers: { 'Content-Type': sent } }]);
  });

  test('a refused upload fails with its status and is not retried', async () => {
    const { puts } = storageAnswering(403);
    await expect(uploadToR2({ uri: 'file:///1' }, 'haul')).rejects.toThrow('(R2 403).');
    expect(puts).toHaveLength(1);
  });

  test('a photo still on its way when the next account signs in is not saved in its name', async () => {
    fakeServer({ getR2UploadUrl: () => ({ ...stored, uploadUrl: 'https://storage/put' }) }, () => {
      Object.assign(auth, { currentUser: { uid: 'next' } });
      return new Response();
    });
    const sale = uploadToR2({ uri: 'file:///1' }, 'sell').finally(() =>
      Object.assign(auth, { currentUser: null }),
    );
    await expect(sale).rejects.toThrow('The session ended during the upload.');
  });

  test('a download link is reused for nine minutes, and a web address is its own', async () => {
    const { calls } = fakeServer({ getR2DownloadUrl: () => ({ url: `link-${calls.length}` }) });
    const linkAt = (ms: number) => {
      jest.spyOn(Date, 'now').mockReturnValue(ms);
      return r2DownloadUrl('reused');
    };
    expect(await r2DownloadUrl('HTTPS://host/a')).toBe('HTTPS://host/a');
    expect([await linkAt(0), await linkAt(539_999), await linkAt(540_000)]).toEqual([
      'link-1',
      'link-1',
      'link-2',
    ]);
  });

  test('a link never shows under another key, however late it arrives', async () => {
    let answerSlow = () => {};
    const slow = new Promise<void>((resolve) => (answerSlow = resolve));
    fakeServer({
      async getR2DownloadUrl({ key }: { key: string }) {
        if (key === 'slow') await slow;
        return { url: `link-${key}` };
      },
    });
    const { result, rerender } = renderHook(useR2Url, { initialProps: 'a' });
    await waitFor(() => expect(result.current).toBe('link-a'));
    rerender('slow');
    expect(result.current).toBeNull();
    rerender('b');
    await waitFor(() => expect(result.current).toBe('link-b'));
    await act(async () => {
      answerSlow();
      await r2DownloadUrl('slow');
    });
    expect(result.current).toBe('link-b');
  });
});

describe('media service', () => {
  class Request {
    static latest: Request;
    upload = { onprogress(_event: object) {} };
    status = 0;
    responseText = '';
    onload = () => {};
    onabort = () => {};
    open() {
      Request.latest = this;
    }
    send() {}
    abort() {
      this.onabort();
    }
  }

  function start() {
    Object.assign(globalThis, { XMLHttpRequest: Request });
    return uploadToCloudinary(
      { uri: 'file:///1', name: '1.jpg', type: 'image/jpeg' },
      { cloudName: 'c', apiKey: 'k', timestamp: 1, signature: 's', folder: 'f' },
      { resourceType: 'image' },
    );
  }

  function upload(status: number, responseText: string) {
    jest.spyOn(Request.prototype, 'send').mockImplementation(() => {
      Object.assign(Request.latest, { status, responseText }).onload();
    });
    return start();
  }

  test('a slow upload goes on, and a stalled one fails', async () => {
    jest.useFakeTimers();
    const failed = jest.fn();
    start().catch(failed);
    for (let part = 0; part < 10; part++) {
      await jest.advanceTimersByTimeAsync(20_000);
      Request.latest.upload.onprogress({});
    }
    expect(failed).not.toHaveBeenCalled();
    await jest.advanceTimersByTimeAsync(30_000);
    jest.useRealTimers();
    expect(failed).toHaveBeenCalledWith(new Error('Cloudinary upload aborted.'));
  });

  test('answers with the secure address', async () => {
    const body = {
      public_id: 'f/1',
      secure_url: 'https://m/1',
      resource_type: 'image',
      format: 'png',
    };
    expect(await upload(200, JSON.stringify(body))).toMatchObject({
      url: 'https://m/1',
      mime: 'image/png',
    });
  });

  test.each([
    [400, '{"error":{"message":"Stale request"}}', 'Cloudinary upload failed (400): Stale request'],
    [502, 'Bad gateway', 'Cloudinary upload failed (502): Bad gateway'],
    [200, '<html>', 'Cloudinary response parse failed: '],
    [200, '{}', 'Cloudinary response parse failed: '],
  ])('status %d with %s fails', async (status, body, message) => {
    await expect(upload(status, body)).rejects.toThrow(message);
  });
});
