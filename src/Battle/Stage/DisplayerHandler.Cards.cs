using System.Numerics;
using Engine;

namespace ZarnGame.Battle;

// Cards that share a rule class ask for the same effects and NPCs. Templates named after a card tell them apart.
public partial class DisplayerHandler
{
    /// <summary>The card whose consequences are being shown; <c>null</c> again with the next throw, skill or turn.</summary>
    [field: NotCopied] public int? PlayedCardId { get; set; }

    /// <summary>A card's variant of a template, such as "SuperMissile_Card241", or else the name itself.</summary>
    public static string LookOf(string name, int? cardId) =>
        cardId is { } id && $"{name}_Card{id}" is var own && StaticDataGetter.Templates.Has(own) ? own : name;

    /// <summary>Shows the effect "Played_Card…" on the card's target. Only cards whose rules show nothing have one.</summary>
    /// <returns><c>null</c>, and no callback, if the played card has none.</returns>
    public SceneObject? ShowPlayedCard(MapGridSlot target, Action onStrike) =>
        SetEffect($"Played_Card{PlayedCardId}", new Vector2(target.x, target.y), _ => onStrike());
}
