export const musicQuiz = {
  title: 'Music Quiz',
  searchForArtist: {
    title: 'Are you a true\nMusic fan?',
    subtitle: 'Guess the song and compete with your friends',
    inputPlaceholder: 'Search your favourite artist',
    noResults: 'No results found',
    trendingArtists: '★ Trending artists',
  },
  noSubject: {
    title: 'There is no such quiz',
    subtitle: 'It may have ended. There are plenty of others.',
    action: 'Find a quiz',
  },
  bestResult: {
    description: 'Guess the song and compete\nwith your music friends',
    poorConnectionToast: 'Your connection seems slow - sit tight while we finish loading the tracks',
    statistics: {
      yourBestRecord: '⏱️ Your best record',
      noRecordYet: 'No record yet',
      globalRanking: '🌎 Your global ranking',
      globalRankingNumberOne: '🌎 Global ranking #1',
      noRankingYet: 'No ranking yet',
      globalPercentile: 'Top {percentile}%',
      globalRank: 'Top {rank}',
      locationRanking: '{emoji} {isoCode} ranking',
      locationRankingNo: 'No. {number}',
    },
    startButton: {
      label: 'Start now →',
      accessibilityHint: 'Tap to start the quiz',
      loading: {
        pickingSongs: 'Picking your songs…',
        warmingSpeakers: 'Warming up the speakers…',
        loadingRound: 'Loading the round…',
        shufflingPlaylist: 'Shuffling the playlist…',
        mixingBeats: 'Mixing the beats…',
        almostReady: 'Almost ready…',
        reachingServer: 'Reaching the server…',
        networkSlow: "Network's a bit slow…",
        stillConnecting: 'Still connecting…',
        waitingOnNetwork: 'Waiting on your network…',
        hangTightNetwork: 'Hang tight, slow network…',
      },
    },
  },
  share: {
    title: 'Share',
    subtitle: 'tag @{handle} to get reposted',
    doneButton: 'Done',
    cardTitlePercentile: 'Top {percentile}% fan of {artistName}',
    cardTitleRank: 'Top #{rank} fan of {artistName}',
    cardSubtitle: 'Guessed {scoreRatio} songs under {time}sec',
    cardCountdownSubtitle: 'Seconds',
    shareLink: {
      title: 'Can you beat me on {artistName}’s music quiz on OBLUNE?',
      description: 'Guess 10 songs as quick as possible and make it to the leaderboard',
    },
    shareButton: {
      instagramStories: 'Instagram\nStories',
      instagramDM: 'Instagram\nDirect',
      snapchat: 'Snapchat',
      general: 'Share',
    },
    sticker: {
      title: 'MUSIC QUIZ',
      buttonLabel: '⚔️ Challenge Me!',
      linkLabel: 'OBLUNE.APP/DOWNLOAD',
    },
  },
  worldCup: {
    banner: {
      title: 'World Cup Anthem Quiz',
      subtitle: 'Can you name every anthem?',
    },
    introSheet: {
      title: 'World Cup Anthem Quiz',
      subtitle: 'Can you name every anthem?',
      playNow: 'Play now →',
    },
    medal: {
      congratulations: '👏 Congratulations!',
      fanTitle: 'Top {percentile}%\n{subjectName}',
      rankTitle: 'Top #1\n{subjectName}',
      guessedSubtitle: 'Guessed {score}/{questionCount} songs under {seconds}sec',
      secondsLabel: 'Seconds',
      shareNow: 'Share Now',
    },
    shareLink: {
      title: 'Can you beat me on the {subjectName} quiz on OBLUNE?',
      description: 'Guess 10 World Cup anthems as quick as possible and win exclusive prizes!',
    },
    seePrizes: {
      icon: '🎁',
      label: 'SEE PRIZES',
    },
    bestResult: {
      description: 'Guess the National Anthems and compete for exclusive prizes!',
    },
  },
  game: {
    header: {
      bestRecordLabel: 'Your best record',
    },
    countdown: {
      quizLabel: "{artistName}'s Quiz",
      getReadyLabel: 'Get ready',
    },
    quit: {
      title: 'Are you sure you to quit?',
      confirm: 'End game',
    },
    quiz: {
      title: 'Pick the right song name',
      questionsLeft: {
        one: '{questionsLeft} song left',
        other: '{questionsLeft} songs left',
      },
    },
  },
  leaderboard: {
    header: {
      titlePercentile: 'Top {percentile}% fan of {artistName}',
      titleRank: 'Top #{rank} fan of {artistName}',
      worldCupTitlePercentile: 'Top {percentile}%\n{artistName}',
      worldCupTitleRank: 'Top #{rank}\n{artistName}',
      titleGlobal: '{artistName} Global Ranking',
      titleJurisdiction: '{artistName} {country} Ranking',
      titleJurisdictionPlaceholderCountry: 'Local',
      notPlayed: 'Are you a true\n{artistName} fan?',
    },
    shareButtonLabelEmoji: '👉',
    shareButtonLabelText: 'Share',
    playAgainButtonLabel: 'Play again',
    startNowButtonLabel: 'Start now →',
    tableHeader: {
      fans: 'Fans',
      score: 'Score',
      time: 'Time',
    },
    noResults: 'No record yet',
  },
  summary: {
    name: "{artistName}'s Quiz",
    title: {
      newRecord: 'New Record!',
      soClose: 'So close!',
      betterLuckNextTime: 'Better luck next time!',
    },
    loading: {
      title: 'Well Done!',
      description: 'Calculating your score ',
    },
    notStored: {
      unsent: 'Not saved yet. We’ll keep trying.',
      refused: 'This result can’t be saved',
    },
    time: {
      seconds: 'seconds',
    },
    footer: {
      resultLabel: 'Guessed {score}/{questionCount} songs',
      continueButton: 'Continue',
      playAgainButton: '🔥 Play again',
    },
  },
  error: {
    canNotGenerateQuiz: 'Sorry, we cannot generate a quiz for this artist',
    couldNotDownloadTracks: 'Your network is too slow. Try again on a stronger connection.',
  },
};
