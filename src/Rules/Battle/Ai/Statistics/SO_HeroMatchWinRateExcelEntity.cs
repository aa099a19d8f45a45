using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>How often a hero wins against each other hero, at a span of arena levels.</summary>
[ProtoContract]
public class SO_HeroMatchWinRateExcelEntity : HeroWinRateRow
{
    [ProtoMember(10)] public int charId { get; init; }
}
