/** One answer to choose from. An icon stands in for the picture. */
export interface GeneratedQuizOption {
  id: number;
  label: string;
  picture: string | null;
  icon: string | null;
}

export interface GeneratedQuizQuestion {
  correctOptionId: number;
  /** The preview's address; once it has been downloaded, the file's. */
  trackPreviewUrl: string;
  options: GeneratedQuizOption[];
}

export interface GeneratedQuiz {
  quizId: number;
  /** In playing order. */
  questions: GeneratedQuizQuestion[];
  subject: { name: string; picture: string; colour: string };
}

export interface QuizSubjectSummary {
  quizSubjectId: number;
  name: string;
  picture: string | number;
  colour: string;
  /** Names a subject with a role of its own. */
  quizSubjectKey?: string;
}

/** A subject as the quiz screens draw it: on a gradient from its lighter to its darker shade. */
export interface GradientQuizSubject extends QuizSubjectSummary {
  isDarkMode: boolean;
  colours: [lighter: string, darker: string];
}

export interface QuizResultRanking {
  global?: number;
  /** The rank within the player's country, as a text. */
  jurisdiction?: string;
  /** The top percentile, as a text. */
  percentile?: string;
  topPercentile: number | null;
}

export interface QuizResult {
  quizSubjectResultId: number;
  score: number;
  maximumScore: number;
  /** Such as "7/10". */
  scoreRatio: string;
  timeSpentMilliseconds: number;
  timeSpentSeconds: number;
  formattedTime: string;
  location: { isoCode: string; emoji: string };
  ranking: QuizResultRanking;
  /** Its owner keeps it off the profile. */
  hidden: boolean;
}

export interface QuizLeaderboardRow {
  id: number;
  profileId: number;
  score: number;
  maximumScore: number;
  picture?: string;
  avatarColourMix: number;
  name: string;
  formattedTime: string;
  ranking: string;
}

export interface QuizLeaderboard {
  entries: QuizLeaderboardRow[];
  location?: { isoCode: string; emoji: string; isLocal: boolean };
}

export interface ProfileBestQuizResult {
  quizSubject: QuizSubjectSummary;
  quizResult: QuizResult;
}
