/*
 * Starts a battle by creating the models and queueing the actions that fill them.
 * DetermineRandomValue picks the seed, and ExecuteAction hands it to InitPlayerDA, which passes it
 * to every player. The queue order matters, since each action builds on the model left by the one
 * before. The seed goes into the battle record and is read back from it, so that a replay deals
 * the same cards.
 */
using ProtoBuf;

namespace ZarnGame;

/// <summary>Turns the setting into a running battle: the board, the players, their first hands and buffs.</summary>
[ProtoContract]
public class InitGamePIAction : PlayerInputActionBase
{
    /// <summary>The number of seeds: 8!, one for each order of eight cards.</summary>
    internal const int Seeds = 40320;

    /// <summary>Every side shuffles the decks with it.</summary>
    [ProtoMember(10)] public int seed;

    public override bool IsServerSendOnly => true;

    public override bool getNextWhenReplay => true;

    public override EBattleModelState AllowBreakState => EBattleModelState.Start;

    public override void DetermineRandomValue(BattleController controller) => seed = RandomGenerator.nextInt(0, Seeds);

    public override GameOPResultCode ExecuteAction(BattleController controller)
    {
        var result = base.ExecuteAction(controller);
        // A refused action stops here, before any model is created.
        if (!result.IsGeneralSuccsess()) return result;

        CustomWebLog.Send("Fight", "Start", null);
        controller.initModels();
        var setting = controller.battleSetting;
        // The board comes first, because seating the players reads its start points. The setting
        // must have loaded its map data by now.
        controller.EnqueueDisplayAction(new InitMapDA(setting.mapData!));
        controller.EnqueueDisplayAction(new InitPlayerDA(setting.playerInfoList, seed));
        controller.EnqueueDisplayActionList(controller.GetAfterPlayerInitDA());
        // Comes last: it needs the players for their buffs, and it lets the model accept input.
        controller.EnqueueDisplayAction(new InitPlayerDA_AddStartingBuffAndCard(FindStartBuffs(setting)));
        return GameOPResultCode.Success;
    }

    /// <summary>
    /// Only these two modes bring starting buffs; null means none, which the receiving action
    /// treats as an empty list.
    /// </summary>
    private static List<SingleBattleStartingBuffDBEntity>? FindStartBuffs(BattleSetting setting) => setting.gameMode switch
    {
        EGameMode.GuildBossFight => setting.guildBossFightData?.startBuffs,
        EGameMode.PvAISpecialSingleMode => setting.nowSingleBattleEvent?.startBuffs,
        _ => null,
    };

    public override BattleRecordPIADBEntity getRecord()
    {
        var row = base.getRecord();
        // Must be the same column that AbsorbRecord reads.
        row.intParam1 = seed;
        return row;
    }

    public override void AbsorbRecord(BattleRecordPIADBEntity row)
    {
        base.AbsorbRecord(row);
        seed = row.intParam1;
    }
}
