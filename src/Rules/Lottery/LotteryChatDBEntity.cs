/*
 * Stores a chat line together with the sender's name and portrait, so it can be displayed without
 * looking up the player. lotteryKey ties it to a round.
 */
using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>A line in the chat of the live draw.</summary>
[ProtoContract]
public class LotteryChatDBEntity
{
    [ProtoMember(10)] public int key { get; set; }
    [ProtoMember(20)] public int lotteryKey { get; set; }
    [ProtoMember(30)] public string playerKey { get; set; } = "";
    [ProtoMember(35)] public DateTime refreshTime { get; set; }
    [ProtoMember(40)] public string content { get; set; } = "";
    [ProtoMember(41)] public string playerName { get; set; } = "";
    [ProtoMember(42)] public int portraitImg { get; set; }
    [ProtoMember(43)] public bool isWinner { get; set; }

    public LotteryChatDBEntity() { }

    /// <summary>
    /// Sets the time from the game's clock. The key stays 0 and isWinner false until other code
    /// sets them.
    /// </summary>
    public LotteryChatDBEntity(int lotteryKey, string playerKey, string content, string playerName, int portraitImg)
    {
        this.lotteryKey = lotteryKey;
        this.playerKey = playerKey;
        this.content = content;
        this.playerName = playerName;
        this.portraitImg = portraitImg;
        refreshTime = TimeControl.GetNowTime();
    }
}
