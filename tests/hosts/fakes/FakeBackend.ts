import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';

interface Received {
  path: string;
  /** The text as it came, so that the order of the fields can be seen. */
  body: string;
}

/** A real HTTP server on the loopback address that answers as the test says, or not at all. */
export class FakeBackend {
  readonly received: Received[] = [];
  /** The answer's text by the last part of the path; 'never': none comes. A promise: it comes late. */
  answers: Record<string, string | Promise<string>> = {};
  address = '';
  private readonly server = createServer((request, response) => void this.serve(request, response));

  async open(): Promise<void> {
    await new Promise<void>((resolve) => this.server.listen(0, '127.0.0.1', resolve));
    this.address = `http://127.0.0.1:${(this.server.address() as AddressInfo).port}`;
  }

  close(): void {
    this.server.closeAllConnections();
    this.server.close();
  }

  /** Waits until that many requests have come. */
  async until(count: number): Promise<void> {
    while (this.received.length < count) await new Promise((resolve) => setImmediate(resolve));
  }

  private async serve(request: IncomingMessage, response: ServerResponse): Promise<void> {
    const chunks: Buffer[] = [];
    for await (const chunk of request) chunks.push(chunk as Buffer);
    const path = request.url ?? '';
    this.received.push({ path, body: Buffer.concat(chunks).toString() });
    const answer = await (this.answers[path.split('/').pop() ?? ''] ?? '{"code":1}');
    if (answer !== 'never') response.end(answer);
  }
}
