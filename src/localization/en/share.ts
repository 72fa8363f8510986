export const share = {
  topSupporter: 'YOU’RE THE TOP COLLECTOR',
  firstSupporter: 'YOU’RE THE FIRST COLLECTOR',
  supporterPosition: 'YOU’RE COLLECTOR #{supporterNumber}',
  supportingSince: '{profile} supports {trackAuthor} since {date}',
  collaboration: 'Collect my track on the OBLUNE app',
  newCollaboration: 'Collect my latest track on the OBLUNE app',
  event: '={handle} is attending {event} on {date}',
  shareTag: 'TAG @',
  shareSupportButton: 'Share your support',
  shareButton: 'Share',
  sharedSuccessfully: 'Shared successfully',
  messageSent: 'Message sent',
};
