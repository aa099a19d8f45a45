namespace ZarnGame.Client;

/// <summary>The context menu's way to a profile.</summary>
internal sealed class InformationAction : SubMenuAction
{
    /// <summary>How the keys of computer personalities begin.</summary>
    private const string ComputerPrefix = "Pe";

    public override SubMenuButtonType Type => SubMenuButtonType.Information;

    /// <summary>The entry for an opponent without account, whose key is the personality's id.</summary>
    public static SubMenuButton ForAI(SmallPlayerData card) => SubPanelManager.Instance.GetButtonStruct(
        SubMenuButtonType.Information, card, overrideCallBack: _ =>
            ConnectionController.Instance.SendGetOtherPlayerInfoRequest(card, isAIPlayer: true, card.tinyData?.playerName))!;

    public override void Run(SubMenuButton button)
    {
        var player = button.smallPlayerData!;
        var computerName = player.playerKey.StartsWith(ComputerPrefix, StringComparison.Ordinal) ? player.tinyData?.playerName : null;
        if (player.playerKey == Player.playerDBEntity!.PlayerKey) PlayerInfoPanel.OpenOwn();
        else ConnectionController.Instance.SendGetOtherPlayerInfoRequest(player, computerName is not null, computerName);
    }
}
