export const memberRoles = {
  owner: 'Owner',
  admin: 'Admin',
  moderator: 'Moderator',
  contentPoster: 'Content-Poster',
  contentTagger: 'Content-Tagger',
  member: 'Member',
  ownerDesc:
    'This role can manage all community settings including contents and violations, manage user roles, update community information, and edit community rules. In addition, this role can deactivite the community.',
  adminDesc: 'This role can manage all community settings.',
  moderatorDesc: 'This role can review contents and violations.',
  contentPosterDesc: 'This role can post as the community and does not have access to community settings.',
  contentTaggerDesc:
    'This role can tag media posts to the community without approval and does not have access to community settings.',
  memberDesc: 'This role does not have access to community settings and requires an approval on community tags',
}
