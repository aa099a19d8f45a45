using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>The reward for having used a card so many times.</summary>
[ProtoContract]
public class CardExpertPointExcelEntity : DataWithID<string>
{
    [ProtoMember(1)] public int cardID { get; init; }
    [ProtoMember(10)] public int cardUseTime { get; init; }
    [ProtoMember(70)] public string rewardID { get; init; } = "";

    public override string ID => $"{cardID}_{cardUseTime}";
}
