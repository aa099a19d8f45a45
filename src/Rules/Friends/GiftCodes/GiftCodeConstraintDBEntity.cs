using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>A limit on how often the codes of a gift event can be redeemed.</summary>
[ProtoContract]
public class GiftCodeConstraintDBEntity
{
    [ProtoMember(10)] public int key { get; set; }
    [ProtoMember(15)] public int mainKey { get; set; }
    [ProtoMember(20)] public EGiftCodeConstraintType constraintType { get; set; }
    [ProtoMember(30)] public int constraintIntParam { get; set; }
}

public enum EGiftCodeConstraintType
{
    SinglePlayerReceiveConstraint = 1,
    SingleCodeNumberReceiveConstraint = 2,
    TotalReceiveConstraint = 3,
}
