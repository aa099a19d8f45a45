namespace ZarnGame.Client;

/// <summary>The local player's result. The names are also animation triggers.</summary>
public enum EBattleResultForUI
{
    Draw = 0,
    Win = 1,
    Lose = 2,
}

public static class BattleResultForUI
{
    /// <param name="winnerRace">-1 if nobody has won.</param>
    public static EBattleResultForUI ResultFor(this PlayerBase player, int winnerRace) =>
        winnerRace == -1 ? EBattleResultForUI.Draw : winnerRace == player.info.belongRace ? EBattleResultForUI.Win : EBattleResultForUI.Lose;
}
