/*
 * Records a friend invitation between two players, with the sender's name and optional small data.
 * The constructor that takes the sender copies key and name from that data, uses an empty name if
 * none is there, and leaves Key at 0.
 */
using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>An invitation to be friends.</summary>
[ProtoContract]
public class PendingFriendDBEntity
{
    [ProtoMember(10)] public int Key { get; set; }
    [ProtoMember(20)] public string SendPlayer { get; set; } = "";
    [ProtoMember(30)] public string ReceivePlayer { get; set; } = "";
    [ProtoMember(40)] public string SendPlayerName { get; set; } = "";
    [ProtoMember(50)] public SmallPlayerData? SendPlayerSmallData { get; set; }

    public PendingFriendDBEntity() { }

    /// <summary>The invitation as the receiver's client holds it.</summary>
    public PendingFriendDBEntity(SmallPlayerData sender, string receiverKey) =>
        (SendPlayer, ReceivePlayer, SendPlayerName, SendPlayerSmallData) = (sender.playerKey, receiverKey, sender.tinyData?.playerName ?? "", sender);

    /// <summary>
    /// Null data prints as nothing, so the flag before it shows whether it was present.
    /// </summary>
    public override string ToString() =>
        $"[PendFriend={Key},{SendPlayer},{ReceivePlayer},{SendPlayerName},{SendPlayerSmallData != null},{SendPlayerSmallData}]";
}
