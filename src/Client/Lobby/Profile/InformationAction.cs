namespace ZarnGame;

/// <summary>The context menu's way to a profile.</summary>
internal sealed class InformationAction : SubMenuAction
{
    /// <summary>How the keys of computer personalities begin.</summary>
    private const string ComputerPrefix = "Pe";

    public override SubMenuButtonType Type => SubMenuButtonType.Information;

    public override void Run(SubMenuButton button)
    {
        var player = button.smallPlayerData!;
        var computerName = player.playerKey.StartsWith(ComputerPrefix, StringComparison.Ordinal) ? player.tinyData?.playerName : null;
        if (player.playerKey == ClientDataController.Instance.fromServerData.playerData.playerDBEntity!.PlayerKey) PlayerInfoPanel.OpenOwn();
        else PlayerInfoPanel.OpenOther(player, computerName is not null, computerName ?? "");
    }
}
