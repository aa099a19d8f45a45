/*
 * Gives a kind of gift item its value, keyed by type and strParam together.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>What a gift item is worth.</summary>
[ProtoContract]
public class GiftItemPriceExcelEntity : DataWithID<string>
{
    [ProtoMember(10)] public GiftItemPriceType itemPriceType { get; init; }
    [ProtoMember(20)] public string strParam { get; init; } = "";
    [ProtoMember(30)] public float value { get; init; }

    /// <summary>
    /// The enum member's name goes into the id, as in "Card_12", so renaming a member changes the
    /// ids of its rows.
    /// </summary>
    public override string ID => $"{itemPriceType}_{strParam}";
}

public enum GiftItemPriceType
{
    Money,
    Diamond,
    Cash,
    Card,
    Chest,
    Emoji,
    Soul,
    PlayerItem,
    Protrait,
}
