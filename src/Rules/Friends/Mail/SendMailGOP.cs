namespace ZarnGame;

/// <summary>Checks that the player may write to their whole union.</summary>
public sealed class SendMailGOP : GameOPBase
{
    public override GameOPResultCode check(PlayerData playerData) =>
        playerData.playerUnion is not { hasUnionData: true } ? GameOPResultCode.NotUnionMemberError
        : playerData.unionMemberData?.memberDBEntity?.Title.CanSendClanMail() != true ? GameOPResultCode.NoAuthorityError
        : GameOPResultCode.Success;
}
