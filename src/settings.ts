/** What differs between builds of the game. The game server reads the same values. */
export const settings = {
  /** Client and server add these 128 bytes, written in hex, to what they send. */
  scramble:
    'a54dca182530bb1d6d132cded6237b2ed91e3f721fcb1971174494d6493c9d5c' +
    '3460be31201e69fedaa0eee8b9997f5c7c2999fdafe593253cd654af4dfad714' +
    '27a0aeb3fee9232f8af2211f9ee491c5b10becb5563bfc1e6f93427ecbc8fe29' +
    '55e5cd8e46dc8ed4b7c2764d2a5a4d767706f85d8690024ad6bda3401be9c8cb',
  /** Where the game server listens. */
  serverPort: 9001,

  /** Collects reports of trouble. */
  reportAddress: 'http://report.starlight.example/api/apm/62719405838c10247',
  /** Files of the mini-game build. */
  resourceAddress: 'https://files.starlight.example/dev/wxgame/',
  /** The host of the server lists; its test twin has "in-" in front. */
  resourceHost: 'files.starlight.example',
  appStoreAddress: 'https://apps.starlight.example/',
  /** The chat group of the players. */
  groupAddress: 'https://group.starlight.example/',

  /** This game, its keys and its account, as the publisher's mini-game SDK and server know them. */
  publisherGame: 'wx_kobu',
  groupInfoAddress: 'https://publisher.starlight.example/minigame/index.php?_a=getGroupInfo&_c=MimiGame',
  payApiKey: 'pay-api-key',
  logKey: 'log-key',
  payOfferId: '1450000001',
  /** The place where the mini-game platform shows rewarded videos. */
  videoAdUnit: 'adunit-0123456789abcdef',

  /** Agent ids by the game id that an Android shell tells; all others have 1. */
  agents: { '3101': 2, '3102': 2, '3103': 2, '3104': 2, '3201': 3 } as Record<string, number>,
  /** The logo above the buttons of the login screen, by the same game ids: '' is none. All others show the game's own. */
  logos: { '3101': '', '3102': '', '3103': 'zefLogo', '3104': 'wembLogo', '3201': '' } as Record<string, string>,
  /** Game ids whose servers stand in a list of their own. */
  mixedListGames: ['3301', '3302'],
  /** Opens the log: the corners of the login screen in the order of tapping, 1 to 4 clockwise from the top left. */
  logCode: '131324241432',
};
