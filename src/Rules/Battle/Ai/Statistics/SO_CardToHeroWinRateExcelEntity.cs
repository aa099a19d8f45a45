using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>How often a card wins against each hero, at a span of arena levels.</summary>
[ProtoContract]
public class SO_CardToHeroWinRateExcelEntity : HeroWinRateRow
{
    [ProtoMember(10)] public int cardId { get; init; }
}
