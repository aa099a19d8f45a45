namespace ZarnGame.Client;

/// <summary>A made-up battle that is already over and has no stage, for previews of the result screens. Seat 0 is the local player's.</summary>
public sealed class FinishedBattle : ClientBattleControllerBase
{
    public FinishedBattle(EGameMode mode, params IEnumerable<PlayerBase> players)
    {
        battleSetting = new() { gameMode = mode };
        dataModel = runtimeModel = new();
        dataModel.initModel();
        foreach (var player in players)
        {
            dataModel.players.Add(player);
            battleSetting.playerInfoList.Add(player.info);
            playerInputs[player.playerIndex] = player.playerIndex == 0 ? new LocalBattleInput() : new BattleInputExecutorBase();
        }
    }

    /// <summary>A player who is on a team of their own.</summary>
    public static PlayerBase Player(int seat, string name, int hero, int life, int maxLife, int accountLevel = 12)
    {
        var info = BattlePlayerInfo.GetFakeData(hero);
        info.playerAccountId = name;
        info.playerAccountName = name;
        info.playerAccountLevel = accountLevel;
        info.belongRace = seat;
        info.forceMaxLife = maxLife;
        var player = new PlayerBase(info) { playerIndex = seat };
        player.init(seed: 1);
        player.currentLife = life;
        return player;
    }
}
