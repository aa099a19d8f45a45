using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>What a union has collected in the shopping event.</summary>
[ProtoContract]
public class UnionShoppingActivityRecordDBEntity
{
    [ProtoMember(10)] public int Key { get; set; }
    [ProtoMember(20)] public int ShoppingKey { get; set; }
    [ProtoMember(30)] public int UnionKey { get; set; }
    [ProtoMember(40)] public string shoppingActivityTargetId { get; set; } = "";
    [ProtoMember(50)] public int targetItemQuantity { get; set; }
    [ProtoMember(60)] public int firstItemOriginQuantity { get; set; }
    [ProtoMember(70)] public int secondItemOriginQuantity { get; set; }
    [ProtoMember(80)] public int thirdItemOriginQuantity { get; set; }
    [ProtoMember(90)] public long score { get; set; }
    [ProtoMember(101)] public int firstItemShownQuantity { get; set; }
    [ProtoMember(102)] public int secondItemShownQuantity { get; set; }
    [ProtoMember(103)] public int thirdItemShownQuantity { get; set; }
}
