/*
 * Bundles a player's brief data with their union and their membership in it, for transfer through
 * protobuf. The constructor only hands its arguments to the setters, which can also be called
 * singly to replace one part. The status lives inside tinyData, so the player has to be set before
 * the status.
 */
using ProtoBuf;

namespace ZarnGame;

/// <summary>Another player, as friends, chats and boards show them.</summary>
[ProtoContract]
public class SmallPlayerData
{
    [ProtoMember(10)] public string playerKey { get; set; } = "";
    [ProtoMember(20)] public TinyPlayerData? tinyData { get; set; }
    [ProtoMember(30)] public UnionDBEntity? unionDBEntity { get; set; }
    [ProtoMember(40)] public UnionMemberDBEntity? memberDBEntity { get; set; }

    public SmallPlayerData() { }

    public SmallPlayerData(PlayerDBEntity? player, PeerCurrentStatus status, UnionDBEntity? union, UnionMemberDBEntity? member)
    {
        // Has to run before SetStatus, which writes into the tinyData created here.
        SetPlayerData(player);
        SetUnionData(union);
        SetStatus(status);
        SetMemberData(member);
    }

    public void SetPlayerData(PlayerDBEntity? player)
    {
        // Null keeps the earlier key and tinyData instead of clearing them.
        if (player is null) return;
        playerKey = player.PlayerKey;
        // The new object starts as Unknown and without a message mark, so a status set before is
        // lost and must be set again.
        tinyData = new TinyPlayerData(player);
    }

    public void SetUnionData(UnionDBEntity? union) => unionDBEntity = union;

    public void SetMemberData(UnionMemberDBEntity? member) => memberDBEntity = member;

    /// <summary>
    /// Without tinyData the status is silently dropped.
    /// </summary>
    public void SetStatus(PeerCurrentStatus status) => tinyData?.SetStatus(status);

    public override string ToString() => $"[SmallPlayerData={playerKey},{tinyData},{unionDBEntity},{memberDBEntity}]";
}
