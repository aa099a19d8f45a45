/*
 * Tells which action OskraDeeplinks runs for a link, None meaning no action.
 */
namespace ZarnGame.Client;

public enum EDeepLinkType
{
    None = 0,
    Replay = 1,
    Deck = 2,
    InviteUnion = 3,
    InvitationCode = 4,
}
