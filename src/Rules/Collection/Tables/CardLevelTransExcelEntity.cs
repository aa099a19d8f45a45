/*
 * Gives each pair of rarity and level a strength, the common measure by which
 * CardLevelTransformationManager compares levels of different rarities; the key is the row's own
 * id.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>The strength of a rarity at a level.</summary>
[ProtoContract]
public class CardLevelTransExcelEntity : DataWithID<int>
{
    [ProtoMember(1)] public int id { get; init; }
    [ProtoMember(20)] public CardRarityType rarityType { get; init; }
    [ProtoMember(25)] public int lv { get; init; }
    [ProtoMember(30)] public float strength { get; init; }

    public override int ID => id;

    public override string ToString() => $"[CardLevelStrength]: id={id}, rarityType = {rarityType}, lv = {lv}, strength ={strength}";
}
