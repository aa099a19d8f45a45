namespace ZarnGame;

/// <summary>A player's best fight of a run. Two items are equal if they are the same player's.</summary>
public class SingleBattle_LeaderBoardItem : LeaderBoardItemBase<string, long>
{
    /// <summary>The fight's replay; -1 if it has none.</summary>
    public int battleRecordKey;

    /// <summary>The key by which the fight's deck is asked for.</summary>
    public int battleRecordPlayerKey;

    public SingleBattle_LeaderBoardItem(SingleBattleFightDBEntity fight) =>
        (key, score, battleRecordKey, battleRecordPlayerKey) = (fight.playerKey, fight.score, fight.recordKey, fight.recordPlayerKey);

    public override bool Equals(object? obj) => obj is SingleBattle_LeaderBoardItem other && other.key == key;

    public override int GetHashCode() => HashCode.Combine(key);

    public override string ToString() => $"Litem = key={key},score={score},bRecord={battleRecordKey},pRecord={battleRecordPlayerKey},rank={rank}";
}
