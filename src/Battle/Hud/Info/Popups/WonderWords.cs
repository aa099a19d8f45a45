namespace ZarnGame.Battle;

/// <summary>What a wonder does in the running battle. In a duel it is said to the player at this device: "you" and "your rival".</summary>
internal static class WonderWords
{
    /// <param name="owner">Whose wonder power and attack count; <c>null</c> for the lowest power.</param>
    public static string Of(WonderExcelEntity row, int level, PlayerBase? owner) => owner is null
        ? row.GetDescWithLevel(level, power: 1)
        : row.GetDescWithLevelInBattle(level, owner.info.playerLevelExcel?.WonderPowerLevel ?? 1, owner, IsOwnInDuel(owner));

    private static bool? IsOwnInDuel(PlayerBase owner) =>
        ClientBattleControllerBase.Instance is { IsSpectated: false } battle && battle.dataModel.players.Count == 2 && battle.GetSelfPlayerBase() is { } self
            ? owner.playerIndex == self.playerIndex
            : null;
}
