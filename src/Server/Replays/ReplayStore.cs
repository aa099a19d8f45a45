namespace ZarnGame.Server;

/// <summary>Keeps the replay of every finished battle.</summary>
public sealed class ReplayStore : ServerService
{
    /// <summary>The length of a player's list of their own battles.</summary>
    public const int OwnList = 30;

    private const string RowCounter = "replay-rows";

    /// <summary>The record of a finished battle. It touches no table, so it can run on the pool.</summary>
    public static CompleteBattleReplay RecordOf(BattleController battle)
    {
        var record = BattleReplayManager.CreatePlayableRecord(battle)!;
        var header = record.recordBase;
        header.finishTime = battle.finishTime;
        header.isNormalEnd = !battle.dataModel.allPastDA.Exists(static action => action is ConcedeDA { status: EConcedeStatus.ConcedeConfirm });
        header.recordScore = header.isNormalEnd ? ScoreOf(record.players.Values) : 0;
        return record;
    }

    /// <summary>A key that no seat, card or input of a replay has yet.</summary>
    public int NextRowKey() => (int)Get<CounterTable>().Next(RowCounter);

    /// <returns>The replay's key.</returns>
    public int Add(CompleteBattleReplay record, BattleSetting setting)
    {
        var key = record.recordBase.key = Get<ReplayTable>().NextKey();
        foreach (var player in record.players.Values)
        {
            player.key = NextRowKey();
            player.recordKey = key;
            if (!player.isAI) Get<ReplayMarkTable>().Open(player.playerAccountId, key).HasFought = true;
        }
        foreach (var card in record.cardDatas)
        {
            card.key = NextRowKey();
            card.recordPlayerKey = record.players[card.recordPlayerIndex].key;
        }
        foreach (var input in record.piaList.Values)
        {
            input.key = NextRowKey();
            input.recordKey = key;
        }

        Get<ReplayTable>().Put(key, record.GetSimpleReplay());
        Get<ReplayBodyTable>().Put(key, new()
        {
            Inputs = record.piaList,
            SingleBattleEvent = setting.nowSingleBattleEvent,
            UnionBossFight = setting.guildBossFightData,
            TerritoryStage = setting.unionTerritoryStageDBEntity,
        });
        return key;
    }

    public void Remove(int key)
    {
        Get<ReplayTable>().Remove(key);
        Get<ReplayBodyTable>().Remove(key);
        Get<ReplayMarkTable>().RemoveAll(key);
    }

    /// <summary>A list entry as one player sees it, which shares its rows with the stored one; <c>null</c> for an unknown key.</summary>
    public SimpleBattleReplay? EntryFor(string playerKey, int replayKey)
    {
        if (Get<ReplayTable>().Peek(replayKey) is not { } stored) return null;
        var mark = Get<ReplayMarkTable>().Peek(playerKey, replayKey);
        return new SimpleBattleReplay
        {
            recordBase = stored.recordBase, players = stored.players, cards = stored.cards, watched = mark?.HasWatched == true, liked = mark?.Likes == true,
        };
    }

    /// <summary>How much a battle is worth watching: a close end counts most, then many cards, then strong players.</summary>
    private static int ScoreOf(ICollection<BattleRecordPlayerDBEntity> players)
    {
        var lifeLeft = players.Max(static player => player.finalLife / Math.Max(1, player.maxLife));
        return (int)(1000 * (1 - Math.Clamp(lifeLeft, 0, 1))) + 10 * players.Sum(static player => player.totalCardsUsed)
            + players.Min(static player => player.ELO);
    }
}
