using Engine;

namespace ZarnGame.Client;

/// <summary>The lobby's way to the invitation panel.</summary>
internal sealed class InvitationFeature : LobbyFeature
{
    public const string Id = "inviteCodeNew";

    public override string ButtonId => Id;

    public override bool HasHint => CanClaim;

    /// <summary>The next step of the reward track has been reached.</summary>
    public static bool CanClaim => new ReceiveMissionChainRewardGOP(EMissionChainType.InvitationCode).check(Player).IsGeneralSuccsess();

    public static void CopyOwnCode()
    {
        World.Current.Device.Clipboard = Player.playerDBEntity!.invitationCode;
        FriendTexts.Toast(FriendTexts.Common, "CopyToClipboard");
    }

    public override void OnClick() => Screens.ShowPanel<InvitationCodePanel>();
}
