using ProtoBuf;

namespace ZarnGame;

/// <summary>The tournament as one player sees it.</summary>
[ProtoContract]
public class KnockoutForClientData : KnockoutDataBase
{
    /// <summary>None when the player may not enter.</summary>
    [ProtoMember(10)] public KnockoutSignDBEntity? playerSignUpData;
    [ProtoMember(20)] public PvPFairFightPlayerLeaderboardDBEntity? fairFightData;
    [ProtoMember(30)] public List<KnockoutFightNotifyDBEntity> fightNotifyList = [];
}
