/*
 * Answers HTTP requests with files from one folder, read anew for each request, until the caller
 * calls `close`.
 */
import { existsSync, readFileSync } from 'node:fs';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { extname, join, normalize } from 'node:path';

/**
 * Also decides what is served: a file with another ending gets a 404 even if it exists.
 */
const types: Record<string, string> = {
  '.css': 'text/css',
  '.html': 'text/html',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript',
  '.json': 'application/json',
  '.mp3': 'audio/mpeg',
  '.png': 'image/png',
  '.woff2': 'font/woff2',
};

/** Serves a built game on this computer, and returns its address. */
export async function serve(folder: string): Promise<{ address: string; close(): void }> {
  const server = createServer(({ url = '/' }, response) => {
    const { pathname } = new URL(url, 'http://localhost');
    // `/` gives `index.html`, and `/a%20b.png` gives `a b.png`.
    const file = join(folder, normalize(decodeURIComponent(pathname)), pathname.endsWith('/') ? 'index.html' : '');
    const type = types[extname(file)];
    if (type && existsSync(file)) response.writeHead(200, { 'Content-Type': type }).end(readFileSync(file));
    else response.writeHead(404).end();
  });
  // Port 0 lets the system pick a free port, which is known only once the server listens.
  await new Promise<void>((listening) => server.listen(0, '127.0.0.1', listening));
  const { port } = server.address() as AddressInfo;
  return {
    address: `http://127.0.0.1:${port}/`,
    // `server.close()` alone would let running requests go on, so their connections are cut too.
    close() {
      server.closeAllConnections();
      server.close();
    },
  };
}
