using System.Numerics;
using Engine;

namespace ZarnGame.Battle;

// Cards close ranks while the player is about to click. The press still means the card that was there.
public partial class HandPanel_V3
{
    /// <summary>The cards from left to right, and where on the screen they stood before the last change of the layout.</summary>
    [NotCopied] private readonly List<(NextGenerationBattleCard Card, Vector2 Place)> placesBefore = [];
    [NotCopied] private double changedAt = double.NegativeInfinity;
    [NotCopied] private (BattleCardBehaviourBase Pressed, BattleCardBehaviourBase Meant)? press;

    private static Camera? ScreenCamera => OverlapUIManager.Instance.myCanvas.Camera;

    private IEnumerable<NextGenerationBattleCard> CardsFromTheLeft =>
        [.. activeSkillCard.ShouldShow() ? [activeSkillCard] : Array.Empty<NextGenerationBattleCard>(),
            .. slotDeckHandCard.ShouldShow() ? [slotDeckHandCard.slotDeckTopCard] : Array.Empty<NextGenerationBattleCard>(),
            .. currentHandCards.Values];

    /// <summary>Called when the player presses a card of the hand.</summary>
    public void NotePress(BattleCardBehaviourBase pressed) => press = (pressed, CardMeantBy(pressed));

    /// <returns>The card that the player wanted when they pressed this one.</returns>
    public BattleCardBehaviourBase MeantBy(BattleCardBehaviourBase released) =>
        press is var (pressed, meant) && pressed == released && !released.isDragging ? meant : released;

    private BattleCardBehaviourBase CardMeantBy(BattleCardBehaviourBase pressed)
    {
        if (Object.World.Clock.RealTime - changedAt > UIBase.TimeToReact || !placesBefore.Exists(before => before.Card == pressed)) return pressed;
        // Each card lies over its left neighbour.
        var hit = placesBefore.FindLastIndex(before => before.Card.Object.ActiveInHierarchy && WasUnderPointer(before.Card, before.Place));
        return hit < 0 ? pressed : placesBefore[hit].Card;
    }

    private bool WasUnderPointer(NextGenerationBattleCard card, Vector2 place)
    {
        var moved = ScreenPoints.FromWorld(card.Transform.Position, ScreenCamera) - place;
        return ScreenPoints.IsInside(card.raycastTarget.Rect, Object.World.Input.PointerPosition + moved, ScreenCamera);
    }

    private List<(NextGenerationBattleCard Card, Vector2 Place)> PlacesNow() =>
        [.. CardsFromTheLeft.Where(HasPlace).Select(card => (card, ScreenPoints.FromWorld(PlaceOf(card), ScreenCamera)))];

    private bool HasPlace(NextGenerationBattleCard card) => card.container is { Active: true } && !newCards.Contains(card) && !_dealer.Holds(card);

    private Vector3 PlaceOf(NextGenerationBattleCard card) => card == slotDeckHandCard.slotDeckTopCard
        ? card.Transform.Position
        : _cardRootTransform.Transform.TransformPoint(card.GetTagetPos());

    /// <param name="before">The places before the hand was laid out.</param>
    private void NoteChange(List<(NextGenerationBattleCard Card, Vector2 Place)> before)
    {
        const float Noticeable = 4;
        var now = PlacesNow().ToDictionary(static place => place.Card, static place => place.Place);
        if (!before.Exists(card => now.TryGetValue(card.Card, out var place) && Vector2.Distance(place, card.Place) > Noticeable)) return;
        placesBefore.Clear();
        placesBefore.AddRange(before);
        changedAt = Object.World.Clock.RealTime;
    }
}
