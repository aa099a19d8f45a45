namespace ZarnGame.Battle;

/// <summary>Players of a battle that isn't played.</summary>
public static class SamplePlayers
{
    private static readonly (int Hero, string Name)[] Known = [(1121, "Alexandra"), (1171, "Kenta"), (1603, "Mirabel"), (1051, "Tilda")];

    /// <summary>Even seats are on the first player's side.</summary>
    public static PlayerBase At(int seat)
    {
        var (hero, name) = Known[seat];
        var info = BattlePlayerInfo.GetFakeData(hero);
        info.playerAccountName = name;
        info.belongRace = seat % 2;
        var player = new PlayerBase(info) { playerIndex = seat };
        player.init(seed: 1);
        return player;
    }
}
