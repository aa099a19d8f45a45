using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>The stored row of one player or union in one period of a general leaderboard.</summary>
[ProtoContract]
public class LeaderBoardGeneral_ItemDBEntity
{
    [ProtoMember(10)] public int key { get; set; }
    public LeaderBoardGeneral_MainDBEntity? main { get; set; }
    [ProtoMember(20)] public int mainKey { get; set; }
    [ProtoMember(50)] public string itemKey { get; set; } = "";

    /// <summary>In the text form of the board's kind.</summary>
    [ProtoMember(60)] public string scoreString { get; set; } = "";
    [ProtoMember(70)] public DateTime lastUpdateTime { get; set; }

    public string[] ParseScoreString(char separator) => scoreString.Split(separator);

    /// <summary>Takes the other row's score; <see cref="lastUpdateTime"/> moves only if it differs.</summary>
    public void AbsorbItemDBEntity(LeaderBoardGeneral_ItemDBEntity other)
    {
        if (other.scoreString != scoreString)
        {
            scoreString = other.scoreString;
            lastUpdateTime = TimeControl.GetNowTime();
        }
    }
}
