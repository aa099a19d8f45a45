/*
 * Records that a player may enter a season and whether they have done so. The record exists before
 * the sign-up: KnockoutSignUpGOP only flips isSignUp and stamps the time.
 */
using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>A player's entry to a knockout tournament.</summary>
[ProtoContract]
public class KnockoutSignDBEntity
{
    [ProtoMember(10)] public int key { get; set; }
    [ProtoMember(20)] public int seasonKey { get; set; }
    /// <summary>The rank that they qualified with.</summary>
    [ProtoMember(30)] public int playerOrder { get; set; }
    [ProtoMember(40)] public string playerKey { get; set; } = "";
    [ProtoMember(50)] public bool isSignUp { get; set; }
    [ProtoMember(60)] public DateTime SignUpTime { get; set; }
    [ProtoMember(70)] public EShowNotifyType isShowSignUpNotify { get; set; }

    public KnockoutSignDBEntity() { }

    /// <summary>
    /// isSignUp stays false here, so a fresh record grants the right to enter without entering the
    /// player.
    /// </summary>
    public KnockoutSignDBEntity(KnockoutSeasonDBEntity season, PlayerDBEntity player) =>
        (seasonKey, playerKey, playerOrder) = (season.key, player.PlayerKey, 1);
}

public enum EShowNotifyType
{
    NotShow = 0,
    AllowToShow = 1,
    HasShowed = 2,
}
