/*
 * Lets a player use an invitation code once, as long as their arena level isn't above the
 * configured maximum. Apply sets hasUsedInvitation, the flag by which check refuses the next
 * attempt.
 */
namespace ZarnGame;

/// <summary>Enters a friend's code in the first arenas; the reward comes by mail.</summary>
public sealed class EnterInvitationCodeGOP(string? invitationCode) : GameOPBase
{
    /// <summary>
    /// The order decides which refusal is given: a player who has already used a code is told so
    /// even when entering their own code or being above the arena limit. A level equal to the limit
    /// still passes.
    /// </summary>
    public override GameOPResultCode check(PlayerData playerData) =>
        invitationCode == null || playerData.playerDBEntity is not { } player ? GameOPResultCode.InvalidInvitationCode
        : player.hasUsedInvitation ? GameOPResultCode.AlreadyUsedInvitation
        : invitationCode == player.invitationCode ? GameOPResultCode.InvalidInvitationCode
        : player.ArenaLV > GameDefinitions.Instance.MAX_ENTER_INVITATION_CODE_ARENA_LV ? GameOPResultCode.ArenaLevelExceed
        : GameOPResultCode.Success;

    protected override void Apply(PlayerData playerData) => playerData.playerDBEntity!.hasUsedInvitation = true;
}
