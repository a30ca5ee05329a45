/** What the session tells on the event bus. */
export const NetEvent = {
  /** 1: accepted, 0: closed, -1: failed. */
  SocketOnConnected: 'SocketOnConnected',
  /** The link stands, for the first time or again. */
  NetConnected: 'OnNetConnected',
  /** The link dropped and may be taken up again. */
  NetClosed: 'NetClosed',
  /** The link is given up. */
  WebSocketClose: 'WebSocketClose',
  /** The server did not let the client take up its link again. */
  NetError: 'NetError',
  /** The server is slow to answer; with the time in ms. */
  NetDelay: 'NetDelay',
};
