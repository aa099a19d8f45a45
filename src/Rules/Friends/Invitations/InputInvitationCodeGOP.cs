namespace ZarnGame;

/// <summary>Enters a friend's code in any arena; the reward is a chest at once.</summary>
public sealed class InputInvitationCodeGOP(string? invitationCode) : GameOPBase
{
    public const int CodeLength = 4;

    public override GameOPResultCode check(PlayerData playerData) =>
        invitationCode?.Length != CodeLength || playerData.playerDBEntity is not { } player ? GameOPResultCode.InvalidInvitationCode
        : player.hasUsedInvitation ? GameOPResultCode.AlreadyUsedInvitation
        : invitationCode == player.invitationCode ? GameOPResultCode.InvalidInvitationCode
        : GameOPResultCode.Success;

    protected override void Apply(PlayerData playerData) => playerData.playerDBEntity!.hasUsedInvitation = true;
}
